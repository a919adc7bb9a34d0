/*
 * Shows what kind of match is played: a stake, a crown or an event logo. The three widgets are
 * built once, and the runtime type of the context passed to Prepare decides which one is visible
 * and filled.
 */
using Art.Icons;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>What the match is about.</summary>
public sealed class HeaderWidget : KelvoBehavior
{
    private const float CrownSize = 80;

    private BetWidget _betWidget;
    private SceneObject _vipBrawlWidget;
    private LogoWidget _winStreakWidget;

    public void Prepare(BaseContext context)
    {
        // The three flags exclude each other, as no context class here derives from another.
        _betWidget.sceneObject.SetActive(context is ClubMatchContext);
        _vipBrawlWidget.SetActive(context is VipBrawlContext);
        _winStreakWidget.sceneObject.SetActive(context is WinStreakContext);
        switch (context)
        {
            case ClubMatchContext clubMatch:
                _betWidget.Fill(clubMatch.softCurrencyReward);
                break;
            // The crown has nothing to fill, but the case is needed to keep this context out of
            // the default branch.
            case VipBrawlContext:
                break;
            case WinStreakContext winStreak:
                _winStreakWidget.Fill(winStreak.logoSprite);
                break;
            default:
                // Reached with null or a new context type, after all three widgets have been
                // switched off. A new type needs a flag above and a case here.
                throw new ArgumentOutOfRangeException(nameof(context), context, null);
        }
    }

    protected override Node Build() => Box(
        New(out _betWidget),
        Image(Icons.Sprite("crown")).Size(CrownSize, CrownSize).As(out _vipBrawlWidget),
        New(out _winStreakWidget));

    public abstract class BaseContext;

    public class ClubMatchContext : BaseContext
    {
        public long softCurrencyReward;
    }

    public class VipBrawlContext : BaseContext;

    public class WinStreakContext : BaseContext
    {
        public Sprite logoSprite = null!;
    }
}
