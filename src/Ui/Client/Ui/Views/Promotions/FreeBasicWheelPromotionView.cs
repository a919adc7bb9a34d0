/*
 * Wheel tile for a free basic spin, so no ticket count.
 */
namespace Client.Ui.Views.Promotions;

public class FreeBasicWheelPromotionView : BaseSpinWheelPromotionView;
