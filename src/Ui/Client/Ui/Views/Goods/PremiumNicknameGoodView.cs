/*
 * Marks a premium nickname on offer; it adds no own data.
 */
namespace Client.Ui.Views.Goods;

public class PremiumNicknameGoodView : BaseGoodView;
