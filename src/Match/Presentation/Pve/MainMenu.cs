using System.Numerics;
using Art.Icons;
using Art.Table;
using Client.Core;
using Common.Core.Common.Ui;
using Common.Core.Pve.Api;
using Common.Core.Ui.ControlHandlers;
using Common.Core.Visualizers.Effects;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Examples = Common.Core.Pool8.UI.Examples;

namespace Common.Core.Pve.UI;

/// <summary>All that stands on and around the table in a level. It knows nothing of the match: others fill it and listen to it.</summary>
public sealed partial class MainMenu : BaseMenu, IMenu<MainMenu.Context>, IControlsScreen
{
    private UiInputClickRegistrator _chargeEmptyDialogClickRegistrator;
    private UiInputClickRegistrator _settingsClickRegistrator;
    private UiInputClickRegistrator _developersClickRegistrator;
    private UiInputClickRegistrator _likesClickRegistrator;
    private UiInputClickRegistrator _cancelClickRegistrator;
    private PingPongAnimationController _topPanelAnimationController;
    private LikesCounterWidget _likesCounter;
    private MatchGoalsWidget _matchGoalsWidget;
    private LeftAttemptsAmountWidget _leftAttemptsAmountWidget;
    private SpendableBuffsWidget _spendableBuffsWidget;
    private ControlForceWidget _controlForceWidget;
    private ControlAngleWidget _controlAngleWidget;
    private ControlTableWidget _controlTableWidget;
    private ControlHandlersWidget _controlHandlersWidget;
    private SpinButtonHandler _spinButtonHandler;
    private OpenDeckWidget _openDeckWidget;
    private MessagesWidget _messagesWidget;
    private RectTransform _flyStartTransform;
    private BilliardEffects _pocketUiEffects;

    public IUiInputClickRegistrator settingsClickRegistrator => _settingsClickRegistrator;
    public IUiInputClickRegistrator chargeEmptyDialogClickRegistrator => _chargeEmptyDialogClickRegistrator;
    public IUiInputClickRegistrator developersClickRegistrator => _developersClickRegistrator;
    public IUiInputClickRegistrator likesClickRegistrator => _likesClickRegistrator;
    public IUiInputClickRegistrator cancelClickRegistrator => _cancelClickRegistrator;
    public LikesCounterWidget likesCounter => _likesCounter;
    public MatchGoalsWidget matchGoalsWidget => _matchGoalsWidget;
    public LeftAttemptsAmountWidget leftAttemptsAmountWidget => _leftAttemptsAmountWidget;
    public SpendableBuffsWidget spendableBuffsWidget => _spendableBuffsWidget;
    public ControlForceWidget controlForceWidget => _controlForceWidget;
    public ControlAngleWidget controlAngleWidget => _controlAngleWidget;
    public ControlTableWidget controlTableWidget => _controlTableWidget;
    public ControlHandlersWidget controlHandlersWidget => _controlHandlersWidget;
    public SpinButtonHandler spinButtonHandler => _spinButtonHandler;
    public OpenDeckWidget openDeckWidget => _openDeckWidget;
    public MessagesWidget messagesWidget => _messagesWidget;
    public BilliardEffects pocketUiEffects => _pocketUiEffects;

    /// <summary>To be moved to where an attempt sets off for the counter.</summary>
    public Transform flyStartTransform => _flyStartTransform;

    public void Prepare(Context context)
    {
        _messagesWidget.Prepare();
        _controlForceWidget.Prepare(context.cuePreview);
        _controlAngleWidget.sceneObject.SetActive(context.showCueAimWheel);
        _controlHandlersWidget.SetLeftHanded(context.leftHanded);
        _controlHandlersWidget.showHideAnimationController.SetNormalizedTimeWithStop(0);
        _spinButtonHandler.SetSpinPosition(context.spinPosition);
        _openDeckWidget.SetCue(context.cuePreview);
        _openDeckWidget.Refresh(context.needShowEmptyCueChargesEffect);
        _leftAttemptsAmountWidget.SetAmount(context.attemptsAmount);
        _spendableBuffsWidget.Prepare(context.spendableBuffViews);
        _developersClickRegistrator.sceneObject.SetActive(context.isDevelopersMode);
        _likesCounter.sceneObject.SetActive(context.likesCount != null);
        _likesCounter.Prepare(context.likesCount ?? 0);
        _matchGoalsWidget.Prepare(context.matchGoalViews);
        _topPanelAnimationController.SetNormalizedTimeWithStop(0);
    }

    /// <summary>While an obstacle is picked, the request to do so takes the place of all else above the table.</summary>
    public void SetTopPanelState(bool isDefaultState)
    {
        _topPanelAnimationController.SetNormalizedTimeWithStop(isDefaultState ? 1 : 0);
        _topPanelAnimationController.Play(!isDefaultState);
    }

    public override void ShowExample()
    {
        Examples.AddTable(sceneObject);
        Prepare(new Context
        {
            cuePreview = Examples.cuePreview, showCueAimWheel = true, attemptsAmount = 12, likesCount = 18,
            matchGoalViews = [new(new BallIcon(Ball.Red).ToSprite(), 3), new(new BallIcon(Ball.Gold).ToSprite(), 0)],
            spendableBuffViews = new()
            {
                [BuffType.DragCueBall] = new RegularView(true, "", Icons.Sprite("booster drag cue ball"), 2, 5, 3),
                [BuffType.ReverseStep] = new RegularView(true, "", Icons.Sprite("booster reverse step"), 0, 5, 3),
                [BuffType.BlastHit] = new InfiniteView(true, "", Icons.Sprite("booster blast hit")),
                [BuffType.RemoveClosedPocket] = new LockedView("", Icons.Sprite("booster remove closed pocket")),
            },
        });
        _controlHandlersWidget.showHideAnimationController.SetNormalizedTimeWithStop(1);
    }

    public sealed class Context
    {
        public bool needShowEmptyCueChargesEffect;
        public required SceneObject cuePreview;
        public bool showCueAimWheel;
        public bool leftHanded;
        public Vector2 spinPosition;
        public int attemptsAmount;
        public bool isDevelopersMode;

        /// <summary>None while no likes are collected.</summary>
        public int? likesCount;
        public required Dictionary<BuffType, BaseView> spendableBuffViews;
        public required MatchGoalView[] matchGoalViews;
    }
}
