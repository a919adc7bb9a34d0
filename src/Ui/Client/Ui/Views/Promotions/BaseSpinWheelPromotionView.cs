/*
 * Groups the spin wheel tiles, whose subtypes stand for its states.
 */
namespace Client.Ui.Views.Promotions;

public abstract class BaseSpinWheelPromotionView : BasePromotionView;
