namespace QuarnMobile.Analytics.Events.Client;

public sealed class CoreCuesDeckOpenParameters : Parameters
{
    public string? matchId { set => pairs["match_id"] = value; }
}

/// <summary>One shot, with all that led to it.</summary>
public sealed class CoreMatchAttemptParameters : Parameters
{
    public string? matchId { set => pairs["match_id"] = value; }
    public string? matchTag { set => pairs["match_tag"] = value; }
    public string? tablePresetKey { set => pairs["table_preset"] = value; }
    public string? cueKey { set => pairs["cue_name"] = value; }
    public int cueLevel { set => pairs["cue_level"] = value; }
    public bool isCueChargeConsumable { set => pairs["is_charge_consumable"] = value; }
    public int cueCharge { set => pairs["cue_chalk_value"] = value; }
    public int matchClubIndex { set => pairs["match_club_index"] = value; }
    public float attemptDurationSeconds { set => pairs["attempt_timer"] = value; }
    public bool cueBallDraggingEnabled { set => pairs["allow_set_position"] = value; }
    public string? resultType { set => pairs["shot_result_type"] = value; }
    public int startRightBallsCount { set => pairs["start_balls_count"] = value; }
    public int pottedBallsCount { set => pairs["potted_balls_count"] = value; }
    public string? trickShotName { set => pairs["shot_name"] = value; }
    public float force { set => pairs["shot_force"] = value; }
    public bool spinUsed { set => pairs["is_used_spin"] = value; }
    public string? actionList { set => pairs["action_list"] = value; }
    public string? usedReactionIdsSelf { set => pairs["players_reactions"] = value; }
    public string? usedReactionIdsOpponent { set => pairs["opponents_reactions"] = value; }
    public int controlFpsMin { set => pairs["control_fps_min"] = value; }
    public int controlFpsMax { set => pairs["control_fps_max"] = value; }
    public int controlFpsAvg { set => pairs["control_fps_avg"] = value; }
    public bool controlFpsWasInterrupted { set => pairs["control_fps_was_interrupted"] = value; }
    public bool autoAimApplied { set => pairs["auto_aim_applied"] = value; }
}

public sealed class CoreCuesDeckOpenEvent(ClientBaseParameters client, CoreCuesDeckOpenParameters deck) : Event("cues_deck_open", client, deck);

public sealed class CoreMatchAttemptEvent(ClientBaseParameters client, CoreMatchAttemptParameters attempt)
    : Event("club_match_attempt", client, attempt);

public sealed class CoreMatchBotAttemptEvent(CoreMatchAttemptParameters attempt) : Event("bot_club_match_attempt", attempt);
