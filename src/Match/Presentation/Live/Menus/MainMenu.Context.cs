using System.Numerics;
using Common.Core.Common.Ui;
using Orvex;

namespace Common.Core.Pool8.UI;

partial class MainMenu
{
    public abstract class BaseContext
    {
        public ParticipantWidget.Context playerWidgetContext = null!;
        public ParticipantWidget.Context opponentPlayerWidgetContext = null!;

        // the table's corners on the screen, in pixels
        public Vector2 screenLeftUpPoint;
        public Vector2 screenRightBottomPoint;

        /// <summary>Within the unit circle.</summary>
        public Vector2 spinPosition;
        public bool spinButtonVisible;
        public SceneObject localPlayerCuePreview = null!;
        public SceneObject opponentCuePreview = null!;
        public bool showCueAimWheel;
        public bool leftHanded;
        public ForceControlBoosterFrameWidget.Context playerForceControlBoosterFrameWidgetContext = null!;
        public ForceControlBoosterFrameWidget.Context opponentForceControlBoosterFrameWidgetContext = null!;

        /// <summary>None without a booster.</summary>
        public CoreParametersBuffImpactWidget.Context? forceBuffImpactWidgetContext;
        public CoreParametersBuffsImpactCollectionWidget.Context playerBuffsImpactCollectionWidgetContext = null!;
        public CoreParametersBuffsImpactCollectionWidget.Context opponentBuffsImpactCollectionWidgetContext = null!;
        public MessagesWidget.Context messagesWidgetContext = null!;
        public ReactionsDeckWidget.Context reactionsDeckWidgetContext = null!;
    }

    public class ClubMatchContext : BaseContext
    {
        public long softCurrencyReward;
        public bool isFirstMatch;
    }

    public class VipBrawlContext : BaseContext;

    public class WinStreakContext : BaseContext
    {
        public Sprite logoSprite = null!;
    }
}
