// Texts that the backend normally delivers; these stand in until it does.
export const SupplementTranslations = {
	all: { en: "All", ar: "All" },
	availability_online: { en: "Availability online", ar: "Availability online" },
	beta: { en: "Beta", ar: "Beta" },
	bot_name: { en: "Bot name", ar: "Bot name" },
	emi_calculator_text_4: {
		en: "Emi calculator text 4",
		ar: "Emi calculator text 4",
	},
	feedback_submitted: { en: "Feedback submitted", ar: "Feedback submitted" },
	finance_details_title_3: {
		en: "Finance details title 3",
		ar: "Finance details title 3",
	},
	finance_details_desc_3: {
		en: "Finance details desc 3",
		ar: "Finance details desc 3",
	},
	finance_details_title_5: {
		en: "Finance details title 5",
		ar: "Finance details title 5",
	},
	finance_details_desc_5: {
		en: "Finance details desc 5",
		ar: "Finance details desc 5",
	},
	finance_details_title_6: {
		en: "Finance details title 6",
		ar: "Finance details title 6",
	},
	finance_details_desc_6: {
		en: "Finance details desc 6",
		ar: "Finance details desc 6",
	},
	finance_details_text_1: {
		en: "Finance details text 1",
		ar: "Finance details text 1",
	},
	give_feedback_text: { en: "Give feedback text", ar: "Give feedback text" },
	gmb_reviews_rating_average: {
		en: "Gmb reviews rating average",
		ar: "Gmb reviews rating average",
	},
	google_rating_text: { en: "Google rating text", ar: "Google rating text" },
	mi: { en: "Mi", ar: "Mi" },
	not_verified: { en: "Not verified", ar: "Not verified" },
	tell_us_what_you_didnt_like: {
		en: "Tell us what you didnt like",
		ar: "Tell us what you didnt like",
	},
	was_this_helpful: { en: "Was this helpful", ar: "Was this helpful" },
	write_more: { en: "Write more", ar: "Write more" },
	cargpt_default_msg: { en: "Cargpt default msg", ar: "Cargpt default msg" },
	cargpt_suggestions_1: {
		en: "Cargpt suggestions 1",
		ar: "Cargpt suggestions 1",
	},
	cargpt_suggestions_2: {
		en: "Cargpt suggestions 2",
		ar: "Cargpt suggestions 2",
	},
	cargpt_suggestions_3: {
		en: "Cargpt suggestions 3",
		ar: "Cargpt suggestions 3",
	},
	cargpt_suggestions_4: {
		en: "Cargpt suggestions 4",
		ar: "Cargpt suggestions 4",
	},
	cargpt_suggestions_5: {
		en: "Cargpt suggestions 5",
		ar: "Cargpt suggestions 5",
	},
	cargpt_suggestions_6: {
		en: "Cargpt suggestions 6",
		ar: "Cargpt suggestions 6",
	},
	interest_rate_label: { en: "Interest rate label", ar: "Interest rate label" },
	accident_detail: { en: "Accident detail", ar: "Accident detail" },
	login_heading_2: { en: "Login heading 2", ar: "Login heading 2" },
	login_reserve_car: { en: "Login reserve car", ar: "Login reserve car" },
	"EMI (Instalment)": { en: "Emi (instalment)", ar: "Emi (instalment)" },
	car_highlights_key_1: {
		en: "Car highlights key 1",
		ar: "Car highlights key 1",
	},
	car_highlights_key_2: {
		en: "Car highlights key 2",
		ar: "Car highlights key 2",
	},
	car_highlights_key_6: {
		en: "Car highlights key 6",
		ar: "Car highlights key 6",
	},
	service_option_1: { en: "Service option 1", ar: "Service option 1" },
	// The English table has this one, the Arabic table does not.
	above_market_price_guidance_text: {
		en: "Price is higher than market value which may be due to additional benefits ",
		ar: "السعر أعلى من قيمة السوق، وقد يعود ذلك إلى مزايا إضافية",
	},
};
