using Client.Core.Forfeits;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.UI;

/// <summary>Says what giving up costs.</summary>
public sealed partial class ForfeitConfirmMenu : BaseMenu, IMenu<ForfeitConfirmMenu.BaseContext>, IClosable
{
    private SceneObject _clubMatchContent;
    private SceneObject _vipBrawlContent;
    private SceneObject _winStreakContent;
    private ClubLossesWidget _losses;
    private UiInputClickRegistrator _forfeitClickRegistrator;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;

    public IUiInputClickRegistrator forfeitClickRegistrator => _forfeitClickRegistrator;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;

    public void Prepare(BaseContext context)
    {
        _clubMatchContent.SetActive(context is ClubMatchContext);
        _vipBrawlContent.SetActive(context is VipBrawlContext);
        _winStreakContent.SetActive(context is WinStreakContext);
        switch (context)
        {
            case ClubMatchContext clubMatch:
                _losses.Fill(clubMatch.loseSoftAmount, clubMatch.loseClubPointsAmount);
                break;
            case VipBrawlContext or WinStreakContext:
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(context), context, null);
        }
    }

    public override void ShowExample()
    {
        Prepare(new ClubMatchContext { loseSoftAmount = 150, loseClubPointsAmount = 12 });
        base.ShowExample();
    }

    public abstract class BaseContext;

    public class ClubMatchContext : BaseContext
    {
        public long loseSoftAmount;
        public int loseClubPointsAmount;
    }

    public class VipBrawlContext : BaseContext;

    public class WinStreakContext : BaseContext;
}
