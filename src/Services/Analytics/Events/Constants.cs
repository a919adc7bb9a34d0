/*
 * Holds fixed strings for analytics values, grouped by subject. The event properties take plain
 * strings, so the compiler won't notice a value from the wrong group. A constant's name can be
 * changed freely, but changing its text parts new records from those already collected. Being
 * const, the texts are copied into the assemblies that use them, which must be rebuilt after a
 * change.
 */
namespace QuarnMobile.Analytics.Events.Client.Constants;

/// <summary>
/// The texts don't always follow the names: TimeOut is time_is_up and BallsDidNotCollide is
/// cue_ball_missed_balls, so search the data by text.
/// </summary>
public static class AttemptResult
{
    public const string Miss = "miss";
    public const string Success = "success";
    public const string TimeOut = "time_is_up";
    public const string CueBallPocketed = "cue_ball_pocketed";
    public const string WrongBallTypeInFirstCollision = "wrong_ball_type_hit";
    public const string BallsDidNotCollide = "cue_ball_missed_balls";
    public const string Forfeit = "forfeit";
    /// <summary>
    /// The two single-ball results also hold for such a shot, so code that picks a result has to
    /// test this one first.
    /// </summary>
    public const string EightAndCueBallPocketed = "8ball_pocketed_with_cue_ball";
    public const string EightBallPocketed = "8ball_pocketed";
    public const string WrongPocket = "wrong_pocket";
}

public static class CoreMatchModes
{
    public const string ClubMatch = "club_match";
    public const string WinStreakMatch = "win_streak_match";
    public const string VipBrawl = "vip_brawl_match";
}

public static class CutsceneContentName
{
    public const string Intro = "intro";
}

public static class MatchAction
{
    public const string StartAttempt = "start_attempt";
    public const string OpenEquipment = "open_equipment";
    public const string FieldAiming = "field_aiming";
    public const string SetPosition = "set_position";
    public const string TapAiming = "tap_aiming";
    public const string WheelAiming = "wheel_aiming";
    public const string Shot = "shot";
    /// <summary>
    /// The formats need string.Format: with "abc" this gives "recharge_cue:abc". Used as it stands,
    /// it would record the braces.
    /// </summary>
    public const string RechargeCueFormat = "recharge_cue:{0}";
    public const string SelectCueFormat = "select_cue:{0}";
    public const string ChoosePocketFormat = "choose_pocket:{0}";
}

public static class TrickShot
{
    public const string CaromShot = "carom_shot";
    public const string KissShot = "kiss_shot";
    public const string KickShot = "kick_shot";
    public const string BankShot = "bank_shot";
}

public static class TutorialStepAction
{
    public const string OpenDeck = "open_deck";
    /// <summary>
    /// The bare text, while MatchAction.SelectCueFormat adds a value after a colon; the two aren't
    /// interchangeable.
    /// </summary>
    public const string SelectCue = "select_cue";
    public const string Start = "start";
    public const string DragOnTableAim = "drag_on_table_aim";
    public const string ForceControlAnimation = "force_control_animation";
    public const string TapOnBallAim = "tap_on_ball_aim";
    public const string WheelControlAim = "wheel_control_aim";
    public const string Simulation = "simulation";
    public const string Pause = "pause";
}

public static class PurchaseSources
{
    public const string FirstWatchMenu = "first_watch_menu";
    public const string OfferReminder = "offer_reminder";
    public const string LobbyPromotion = "lobby_promotion";
    public const string ClubSection = "club_section";
    public const string EventsSection = "events_section";
    public const string OfferShopSection = "offer_shop_section";
    public const string HardShopSection = "hard_shop_section";
    public const string PopupBuyHardMenu = "popup_buy_hard_menu";
    public const string SeasonMenu = "season_menu";
    public const string SpinWheelMenu = "spin_wheel_menu";
    public const string SeasonProgressMenu = "season_progress_menu";
    public const string SeasonPassMission = "season_pass_mission";
    public const string LastChance = "season_last_chance";
    public const string CueCardInfoMenu = "cue_card_info_menu";
    /// <summary>
    /// This and the next differ in the data only by big and small, not by the words of their names.
    /// </summary>
    public const string BullsEyePaidAttemptMenu = "bullseye_big_menu";
    public const string BullsEyePaidAttemptSimplifiedMenu = "bullseye_small_menu";
}

public static class ReconnectingMenuState
{
    public const string Show = "show";
    public const string Hide = "hide";
}

/// <summary>
/// Not static like the other groups, but its constants are still read through the type name, with
/// no instance.
/// </summary>
public sealed class PvpConnectToMatchStepNames
{
    public const string RequestConnect = "request_connect";
    public const string ResolveHost = "resolve_host";
    public const string ConnectToServer = "connect_to_server";
}

public static class RegistrationModes
{
    public const string FacebookOAuth = "facebook_oauth";
    public const string FacebookOpenId = "facebook_openid";
    /// <summary>
    /// The word "empty" itself, not an empty string, so a check for a blank value won't catch it.
    /// </summary>
    public const string Empty = "empty";
    public const string SignInWithApple = "apple";
}
