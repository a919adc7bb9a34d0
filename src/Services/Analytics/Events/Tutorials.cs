namespace QuarnMobile.Analytics.Events.Client;

public sealed class CoreTutorialStepEvent(ClientBaseParameters client) : Event("core_tutorial_steps", client)
{
    public string? stepName { set => pairs["step_name"] = value; }
    public bool success { set => pairs["step_success"] = value; }
    public string? tutorialId { set => pairs["tutorial_id"] = value; }
    public string? stepId { set => pairs["step_id"] = value; }
    public float shotForce { set => pairs["shot_force"] = value; }
    public float durationSeconds { set => pairs["step_duration"] = value; }
}

public sealed class CoreTutorialStepActionEvent(ClientBaseParameters client) : Event("step_action_performed", client)
{
    public string? actionType { set => pairs["step_detail"] = value; }
    public string? stepName { set => pairs["step_name"] = value; }
    public float durationSeconds { set => pairs["duration"] = value; }
    public string? tutorialId { set => pairs["tutorial_id"] = value; }
    public string? stepId { set => pairs["step_id"] = value; }
}

public sealed class CutsceneViewStartedEvent(ClientBaseParameters client) : Event("cutscene_view_started", client)
{
    public string? contentName { set => pairs["content_name"] = value; }
}

public sealed class CutsceneViewFinishedEvent(ClientBaseParameters client) : Event("cutscene_view_finished", client)
{
    public string? contentName { set => pairs["content_name"] = value; }
    public bool isSkip { set => pairs["is_skip"] = value; }
    public float durationSeconds { set => pairs["view_duration"] = value; }
}

public sealed class MetaTutorialStepsEvent(ClientBaseParameters client) : Event("meta_tutorial_steps", client)
{
    public const string TutorialTypeHard = "hard";
    public const string TutoriaTypeSoft = "soft";

    public string? tutorialName { set => pairs["tutorial_name"] = value; }
    public int tutorialStep { set => pairs["tutorial_step"] = value; }
    public string? tutorialId { set => pairs["tutorial_id"] = value; }
    public string? tutorialType { set => pairs["type_tutorial"] = value; }
}
