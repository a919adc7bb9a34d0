/*
 * Wheel tile for when it is unavailable, without a timer.
 */
namespace Client.Ui.Views.Promotions;

public class UnavailableWheelPromotionView : BaseSpinWheelPromotionView;
