namespace QuarnMobile.Analytics.Events.Client;

/// <summary>Goes with almost every event. The session number is known only after the login.</summary>
public sealed class ClientBaseParameters : Parameters
{
    public string? publicPlayerId { set => pairs["public_player_id"] = value; }
    public int sessionNumber { set => pairs["session_number"] = value; }
    public int buildNumber { set => pairs["build_number"] = value; }
    public string? bundleVersion { set => pairs["bundle_version"] = value; }
}

/// <summary>Tells one start of the application from another.</summary>
public sealed class InitializationParameters : Parameters
{
    public string? guid { set => pairs["initialization_id"] = value; }
    public float instanceActiveTimeSeconds { set => pairs["instance_active_time_seconds"] = value; }
}

/// <summary>How a step of the start ended.</summary>
public sealed class StepResultParameters : Parameters
{
    public bool succeed { set => pairs["succeed"] = value; }
    public string? errorType { set => pairs["error_type"] = value; }
    public string? errorMessage { set => pairs["error_message"] = value; }
}

public sealed class EventsContext
{
    /// <summary>The match in progress, if there is one.</summary>
    public string? matchId;
}
