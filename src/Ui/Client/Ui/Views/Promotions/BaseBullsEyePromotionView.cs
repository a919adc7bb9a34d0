/*
 * Groups the bull's eye tiles, whose subtypes stand for its states.
 */
namespace Client.Ui.Views.Promotions;

public abstract class BaseBullsEyePromotionView : BasePromotionView;
