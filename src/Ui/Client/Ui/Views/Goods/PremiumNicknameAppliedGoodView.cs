/*
 * Marks a granted premium nickname; the type itself carries the message.
 */
namespace Client.Ui.Views.Goods;

public class PremiumNicknameAppliedGoodView : BaseAppliedGoodView;
