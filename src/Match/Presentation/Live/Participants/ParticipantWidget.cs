using Common.Core.Common.Ui.Utilities;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;

namespace Common.Core.Pool8.UI;

/// <summary>A player with the balls and the time that they have left.</summary>
public sealed partial class ParticipantWidget(bool isMirrored) : KelvoBehavior
{
    private PlayerPlate _plate;
    private ParticipantTargetBallsWidget _participantTargetBallsWidget;
    private ParticipantTurnTimerWidget _participantTurnTimerWidget;
    private LockableConnectedWidget _infoLockerWidget;

    public IUiInputClickRegistrator profileClickRegistrator => _plate.pictureClick;
    public ParticipantTargetBallsWidget participantTargetBallsWidget => _participantTargetBallsWidget;
    public ParticipantTurnTimerWidget participantTurnTimerWidget => _participantTurnTimerWidget;

    /// <summary>Steps back while it's not their turn.</summary>
    public LockableConnectedWidget infoLockerWidget => _infoLockerWidget;

    public void Prepare(Context context)
    {
        _plate.Show(context.nickname.value, context.nickname.isPremium, context.profileAvatarView, context.clubPoints,
            context.accountLevelIndex, context.accountLevelBackground);
        _participantTargetBallsWidget.UpdateBallsIndicator(context.targetBallsSprites);
        _participantTurnTimerWidget.Prepare(context.turnTotalTime, context.turnTimeLeft, context.needShowTimer, context.isParticipantConnected);
        _infoLockerWidget.Prepare(context.isParticipantInfoLocked, context.isParticipantConnected);
    }

    public class Context
    {
        public Nickname nickname = null!;
        public int clubPoints;
        public ProfileAvatarView profileAvatarView = null!;

        /// <summary>Counted from 0.</summary>
        public long accountLevelIndex;

        /// <summary>None for the usual one.</summary>
        public SceneObject? accountLevelBackground;

        /// <summary>In the order of the tray.</summary>
        public List<Sprite> targetBallsSprites = [];
        public TimeSpan turnTotalTime;
        public TimeSpan turnTimeLeft;
        public bool needShowTimer;
        public bool isParticipantInfoLocked;
        public bool isParticipantConnected;

        public class Nickname
        {
            public string value = "";
            public bool isPremium;
        }
    }
}
