using Client.Core;
using Common.Core.Common.Ui;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.Ui.ControlHandlers;
using Common.Core.UI.InputHandlers;
using Common.Core.Visualizers.Effects;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.UI;

/// <summary>All that stands on and around the table in a live match. It knows nothing of the match: others fill it and listen to it.</summary>
public sealed partial class MainMenu : BaseMenu, IMenu<MainMenu.BaseContext>, IControlsScreen
{
    private const float IdleAlpha = .4f;

    private SceneObject[] _firstMatchInactiveContent;

    /// <summary>What is seen in the first match, but can't be clicked.</summary>
    private CanvasGroup[] _firstMatchIdleContent;
    private UiInputClickRegistrator _chargeEmptyDialogClickRegistrator;
    private UiInputClickRegistrator _settingsClickRegistrator;
    private ParticipantWidget _participantWidget;
    private ParticipantWidget _opponentParticipantWidget;
    private ReactionShowerWidget _playerReactionsShowerWidget;
    private ReactionShowerWidget _opponentReactionsShowerWidget;
    private HeaderWidget _headerWidget;
    private OpenDeckWidget _openDeckWidget;
    private ReactionsDeckWidget _reactionsDeckWidget;
    private MessagesWidget _messagesWidget;
    private TutorialHints _tutorialHints;
    private ForceControlBoosterFrameWidget _playerForceControlBoosterFrameWidget;
    private CoreParametersBuffImpactWidget _forceBuffImpactWidget;
    private CoreParametersBuffsImpactCollectionWidget _playerCoreParametersBuffsImpactCollectionWidget;
    private BilliardEffects _pocketUiEffects;
    private ControlForceWidget _controlForceWidget;
    private ControlAngleWidget _controlAngleWidget;
    private ControlTableWidget _controlTableWidget;
    private SpinButtonHandler _spinButtonHandler;
    private ControlLockerWidget _controlLockerWidget;
    private ControlHandlersWidget _controlHandlersWidget;
    private PingPongAnimationController _opponentControlsAnimationController;
    private OpponentCueForceWidget _opponentCueForceWidget;
    private ForceControlBoosterFrameWidget _opponentForceControlBoosterFrameWidget;
    private CoreParametersBuffsImpactCollectionWidget _opponentCoreParametersBuffsImpactCollectionWidget;
    private LockableWidget[] _opponentTurnLockedWidgets;

    public IUiInputClickRegistrator settingsClickRegistrator => _settingsClickRegistrator;
    public IUiInputClickRegistrator chargeEmptyDialogClickRegistrator => _chargeEmptyDialogClickRegistrator;
    public IUiInputClickRegistrator localParticipantProfileRegistrator => _participantWidget.profileClickRegistrator;
    public IUiInputClickRegistrator opponentParticipantProfileRegistrator => _opponentParticipantWidget.profileClickRegistrator;
    public OpenDeckWidget openDeckWidget => _openDeckWidget;
    public SpinButtonHandler spinButtonHandler => _spinButtonHandler;

    public ICuePullInputListener cuePullInputListener => _controlForceWidget;
    public ICuePullInputView cuePullInputView => _controlForceWidget;
    public ICueForceInputView cuewForceInputView => _controlForceWidget;
    public ICuePullInputView opponentCuePullInputView => _opponentCueForceWidget;
    public ICueWheelAimInputListener cueWheelAimInputListener => _controlAngleWidget;
    public ControlForceWidget controlForceWidget => _controlForceWidget;
    public ControlAngleWidget controlAngleWidget => _controlAngleWidget;
    public ICueTableAimInputListener cueTableAimInputListener => _controlTableWidget;
    public IBallDragInputListener ballDragInputListener => _controlTableWidget;
    public IPointerClickListener pointerClickListener => _controlTableWidget;
    public ControlTableWidget controlTableWidget => _controlTableWidget;
    public IControlLocker controlLocker => _controlLockerWidget;
    public ControlHandlersWidget controlHandlersWidget => _controlHandlersWidget;
    public DragAreaLayout dragAreaLayout => _controlHandlersWidget.dragAreaLayout;
    public PingPongAnimationController controlsAnimationController => _controlHandlersWidget.showHideAnimationController;
    public PingPongAnimationController opponentControlsAnimationController => _opponentControlsAnimationController;

    public ITutorialHintsView tutorialHintsView => _tutorialHints;
    public MessagesWidget messagesWidget => _messagesWidget;
    public BilliardEffects pocketUiEffects => _pocketUiEffects;

    public ParticipantTargetBallsWidget participantTargetBallsWidget => _participantWidget.participantTargetBallsWidget;
    public ParticipantTargetBallsWidget opponentParticipantTargetBallsWidget => _opponentParticipantWidget.participantTargetBallsWidget;
    public ParticipantTurnTimerWidget localParticipantTurnTimerWidget => _participantWidget.participantTurnTimerWidget;
    public ParticipantTurnTimerWidget opponentParticipantTurnTimerWidget => _opponentParticipantWidget.participantTurnTimerWidget;
    public LockableConnectedWidget localParticipantInfoLockerWidget => _participantWidget.infoLockerWidget;
    public LockableConnectedWidget opponentParticipantInfoLockerWidget => _opponentParticipantWidget.infoLockerWidget;

    /// <summary>Lose their colours while the opponent plays.</summary>
    public IReadOnlyList<LockableWidget> opponentTurnLockedWidgets => _opponentTurnLockedWidgets;

    public IForceControlBoosterFrameWidget localParticipantForceControlBoosterFrameWidget => _playerForceControlBoosterFrameWidget;
    public IForceControlBoosterFrameWidget opponentParticipantForceControlBoosterFrameWidget => _opponentForceControlBoosterFrameWidget;
    public ICoreParametersBuffsImpactCollectionWidget localParticipantBuffsImpactCollectionWidget => _playerCoreParametersBuffsImpactCollectionWidget;
    public ICoreParametersBuffsImpactCollectionWidget opponentParticipantBuffsImpactCollectionWidget => _opponentCoreParametersBuffsImpactCollectionWidget;
    public ICoreParametersBuffImpactWidget forceBuffImpactWidget => _forceBuffImpactWidget;

    public ReactionsDeckWidget reactionsDeckWidget => _reactionsDeckWidget;
    public ReactionShowerWidget playerReactionShowerWidget => _playerReactionsShowerWidget;
    public ReactionShowerWidget opponentReactionShowerWidget => _opponentReactionsShowerWidget;

    public void Prepare(BaseContext context)
    {
        _messagesWidget.sceneObject.SetActive(true);
        var isFirstMatch = context is ClubMatchContext { isFirstMatch: true };
        foreach (var content in _firstMatchInactiveContent)
            content.SetActive(!isFirstMatch);
        foreach (var content in _firstMatchIdleContent)
            content.interactable = !isFirstMatch;
        _spinButtonHandler.GetOrAdd<CanvasGroup>().alpha = isFirstMatch ? IdleAlpha : 1;
        _messagesWidget.Prepare(context.messagesWidgetContext);
        _openDeckWidget.SetCue(context.localPlayerCuePreview);
        _participantWidget.Prepare(context.playerWidgetContext);
        _opponentParticipantWidget.Prepare(context.opponentPlayerWidgetContext);
        dragAreaLayout.Rebuild(context.screenLeftUpPoint, context.screenRightBottomPoint);
        _spinButtonHandler.SetSpinPosition(context.spinPosition);
        _spinButtonHandler.SetVisible(context.spinButtonVisible);
        _controlForceWidget.Prepare(context.localPlayerCuePreview);
        _opponentCueForceWidget.Prepare(context.opponentCuePreview);
        _controlAngleWidget.sceneObject.SetActive(context.showCueAimWheel);
        _controlHandlersWidget.SetLeftHanded(context.leftHanded);
        _tutorialHints.Prepare();
        _headerWidget.Prepare(context switch
        {
            ClubMatchContext clubMatch => new HeaderWidget.ClubMatchContext { softCurrencyReward = clubMatch.softCurrencyReward },
            VipBrawlContext => new HeaderWidget.VipBrawlContext(),
            WinStreakContext winStreak => new HeaderWidget.WinStreakContext { logoSprite = winStreak.logoSprite },
            _ => throw new ArgumentOutOfRangeException(nameof(context), context, null),
        });
        _forceBuffImpactWidget.sceneObject.SetActive(false);
        if (context.forceBuffImpactWidgetContext != null)
            _forceBuffImpactWidget.Prepare(context.forceBuffImpactWidgetContext);
        _playerForceControlBoosterFrameWidget.Prepare(context.playerForceControlBoosterFrameWidgetContext);
        _opponentForceControlBoosterFrameWidget.Prepare(context.opponentForceControlBoosterFrameWidgetContext);
        _playerCoreParametersBuffsImpactCollectionWidget.Prepare(context.playerBuffsImpactCollectionWidgetContext);
        _opponentCoreParametersBuffsImpactCollectionWidget.Prepare(context.opponentBuffsImpactCollectionWidgetContext);
        _reactionsDeckWidget.Prepare(context.reactionsDeckWidgetContext);
        controlsAnimationController.SetNormalizedTimeWithStop(0);
        _opponentControlsAnimationController.SetNormalizedTimeWithStop(0);
        _controlLockerWidget.Prepare();
        _playerReactionsShowerWidget.Prepare();
        _opponentReactionsShowerWidget.Prepare();
    }

    public override void ShowExample()
    {
        Examples.AddTable(sceneObject);
        Prepare(Examples.CreateMatch(engine));
        controlsAnimationController.SetNormalizedTimeWithStop(1);
    }
}
