using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.RectTransformUtilities;

namespace Client.Ui.Clubs;

/// <summary>The card of a club, as flows see it.</summary>
public interface IClubWidget : IMatchEntryWidget
{
    int clubIndex { get; }
    RectTransform rectTransform { get; }
    IClickRegistrator playClickRegistrator { get; }
    IRectTransformProvider targetPlayMatchTutorialHelperHandRectTransformProvider { get; }
    IClickRegistrator lossToolTipClickRegistrator { get; }
    UntitledToolTipSetup lossToolTip { get; }
    IClickRegistrator lockedToolTipClickRegistrator { get; }
    TitledToolTipSetup lockedToolTip { get; }
    IClickRegistrator winToolTipClickRegistrator { get; }
    UntitledToolTipSetup winToolTip { get; }
    IClickRegistrator rewardToolTipClickRegistrator { get; }
    UntitledToolTipSetup rewardToolTip { get; }
    IClickRegistrator progressToolTipClickRegistrator { get; }
    ClubProgressToolTipSetup progressToolTip { get; }
    IClickRegistrator lockedClickRegistrator { get; }
    IClickRegistrator maxProgressToolTipClickRegistrator { get; }
    GoodToolTipSetup avatarRewardToolTipSetup { get; }
    RectTransform clubRatingConditionIconTransform { get; }
    RectTransform cuesCollectionLevelConditionIconTransform { get; }

    void ShakeLock();

    /// <summary>From 0, in the middle of the list, to 1, beside it.</summary>
    void SetFade(float t);

    void SetSeasonBadge(SeasonTokensForWinningView view);
    void SetProgressRewardsCollected(bool isCollected);
    void SetSoftPrice();
    void SetUnlocked(bool isUnlocked);
    void UpdateClubPoints(int clubPoints);
    void SetRatingConditionUnlockState(bool isMet);
    void SetCuesCollectionLevelConditionUnlockState(bool isMet);
    IAsyncOperation PlayUnlockClubRatingConditionAnimation();
    IAsyncOperation PlayUnlockCuesCollectionLevelConditionAnimation();
    IAsyncOperation PlayClubRatingGlowAnimation();
    IAsyncOperation PlayCuesCollectionLevelGlowAnimation();

    enum AnimationMode
    {
        /// <summary>The padlock swings with its card.</summary>
        Animator = 1,

        /// <summary>The padlock can spring open.</summary>
        Skelmo = 2,
    }
}

/// <param name="unfinishedKey">Of a text with room for the missing points and the club's number.</param>
/// <param name="maxProgressKey">Of a text with room for the club's number.</param>
public sealed record ClubProgressToolTipSetup(RectTransform origin, Direction direction, string unfinishedKey, string maxProgressKey)
    : ToolTipSetup<UntitledToolTipContent>(origin, direction);
