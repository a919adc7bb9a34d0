/*
 * Tile for soft currency from an ad; its type says enough.
 */
namespace Client.Ui.Views.Promotions;

public class SoftCurrencyAdPromotionView : BasePromotionView;
