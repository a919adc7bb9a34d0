/*
 * Holds the match's messages and gives the code that runs the match access to each. Prepare must
 * come before the first message: it resets the widgets and leaves their objects off. After that
 * this class does nothing by itself; the caller switches a message's object on, runs it and
 * switches it off again. Messages overlap on screen, so their order and timing are the caller's
 * task.
 */
using Common.Core.Common.Ui;
using Orvex;

namespace Common.Core.Pool8.UI;

/// <summary>All messages of the match. Whoever shows one switches its object on before and off after it.</summary>
public sealed partial class MessagesWidget : KelvoBehavior
{
    private PlayerTurnMessageWidget _playerTurnMessageWidget;
    private BallsTargetsMessageWidget _ballsTargetsMessageWidget;
    private FallReasonMessageWidget _fallReasonMessageWidget;
    private WinnerMessageWidget _winnerMessageWidget;
    private DenialMessageWidget _denialMessageWidget;
    private PerfectRawMessageWidget _perfectRawMessageWidget;
    private StreakMessageWidget _streakMessageWidget;
    private SmallMessageWidget _callingPocketSmallMessageWidget;
    private SmallMessageWidget _chargeUpSmallMessageWidget;
    private CueOutOfChargeMessageWidget _cueOutOfChargeMessageWidget;
    private CallingPocketTutorialMessageWidget _callingPocketTutorialMessageWidget;

    public PlayerTurnMessageWidget playerTurnMessageWidget => _playerTurnMessageWidget;
    public BallsTargetsMessageWidget ballsTargetsMessageWidget => _ballsTargetsMessageWidget;
    public FallReasonMessageWidget fallReasonMessageWidget => _fallReasonMessageWidget;
    public WinnerMessageWidget winnerMessageWidget => _winnerMessageWidget;
    public DenialMessageWidget denialMessageWidget => _denialMessageWidget;
    public PerfectRawMessageWidget perfectRawMessageWidget => _perfectRawMessageWidget;
    public StreakMessageWidget streakMessageWidget => _streakMessageWidget;
    public SmallMessageWidget callingPocketSmallMessageWidget => _callingPocketSmallMessageWidget;
    public SmallMessageWidget chargeUpSmallMessageWidget => _chargeUpSmallMessageWidget;
    public CueOutOfChargeMessageWidget cueOutOfChargeMessageWidget => _cueOutOfChargeMessageWidget;
    public CallingPocketTutorialMessageWidget callingPocketTutorialMessageWidget => _callingPocketTutorialMessageWidget;

    /// <summary>
    /// Can't run before Build, which fills the fields. The turn message alone gets data here, since
    /// its boosters stay the same from one turn to the next.
    /// </summary>
    public void Prepare(Context context)
    {
        _winnerMessageWidget.Prepare();
        _denialMessageWidget.Prepare();
        _playerTurnMessageWidget.Prepare(context.playerTurnMessageWidgetContext);
        _ballsTargetsMessageWidget.Prepare();
        _fallReasonMessageWidget.Prepare();
        _perfectRawMessageWidget.Prepare();
        _streakMessageWidget.Prepare();
        _callingPocketTutorialMessageWidget.Prepare();
        // Covers the three small messages too, which have no Prepare call above. A message added
        // to Build is switched off here without further code, but needs its own call above if it
        // has something to reset.
        foreach (var message in transform.children)
            message.sceneObject.SetActive(false);
    }

    public class Context
    {
        public PlayerTurnMessageWidget.Context playerTurnMessageWidgetContext = null!;
    }
}
