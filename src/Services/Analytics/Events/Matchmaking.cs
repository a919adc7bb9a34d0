namespace QuarnMobile.Analytics.Events.Client.MatchmakingEvents;

public sealed class PvpClubMatchBaseParameters : Parameters
{
    public string? matchActionId { set => pairs["match_action_id"] = value; }
    public string? modeTag { set => pairs["mode_tag"] = value; }
}

public sealed class SearchResultEvent(ClientBaseParameters client, PvpClubMatchBaseParameters match) : Event("pvp_window_search", client, match)
{
    public float searchDuration { set => pairs["search_time"] = value; }
}

public sealed class PvpConnectToMatchServerEvent(ClientBaseParameters client, PvpClubMatchBaseParameters match)
    : Event("pvp_connect_to_math_server", client, match)
{
    public bool isSuccess { set => pairs["success"] = value; }
    public string? errorStepName { set => pairs["error_step_name"] = value; }
    public string? errorExceptionNames { set => pairs["error_exceptions"] = value; }
}

public sealed class PvpClubMatchHitEvent(ClientBaseParameters client, PvpClubMatchBaseParameters match)
    : Event("pvp_club_match_attempt_hit_event", client, match)
{
    public int stateId { set => pairs["attempt_id"] = value; }
    public float inForceTime { set => pairs["force_time_shot"] = value; }
}

public sealed class PvpClubMatchInvalidPhysicsHashEvent(ClientBaseParameters client, PvpClubMatchBaseParameters match)
    : Event("pvp_club_match_invalid_physics_event", client, match)
{
    public int stateId { set => pairs["attempt_id"] = value; }
}
