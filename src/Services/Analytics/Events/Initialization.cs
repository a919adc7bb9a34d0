namespace QuarnMobile.Analytics.Events.Client.Initialization;

public sealed class InitializationStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("initialization_started", client, initialization)
{
    public float timeInitPlatform { set => pairs["time_init_platform"] = value; }
    public float timeLoadPlatformConfig { set => pairs["time_load_platform_config"] = value; }
    public float timeCreateNetworkSerializer { set => pairs["time_create_network_serializer"] = value; }
    public float timeLoadAllMenuPrefabs { set => pairs["time_load_all_menu_prefabs"] = value; }
    public float timeCreateNotificationsDriver { set => pairs["time_create_notifications_driver"] = value; }
    public float timeInitializeFacebook { set => pairs["time_initialize_facebook"] = value; }
}

public sealed class InitializationFinishedEvent(ClientBaseParameters client, InitializationParameters initialization, StepResultParameters result)
    : Event("initialization_finished", client, initialization, result);

public sealed class LastExceptionShownEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("last_exception_shown", client, initialization);

public sealed class LastExceptionHiddenEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("last_exception_hidden", client, initialization);

public sealed class PlatformPcCheckExceptionEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("platform_pc_check_exception", client, initialization)
{
    public string? message { set => pairs["message"] = value; }
}

public sealed class EulaMenuShownEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("eula_shown", client, initialization);

public sealed class EulaMenuHiddenEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("eula_hidden", client, initialization);

public sealed class EulaToggleChangedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("eula_toggle_changed", client, initialization)
{
    public bool newValue { set => pairs["ticked"] = value; }
}

public sealed class EulaPlayButtonClickedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("eula_play_button_clicked", client, initialization)
{
    public bool eulaIsOn { set => pairs["eula_ticked"] = value; }
}

public sealed class EulaSignInButtonClickedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("eula_sign_in_button_clicked", client, initialization)
{
    public bool eulaIsOn { set => pairs["eula_ticked"] = value; }
}

public sealed class SignInMenuClosedManuallyEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("sign_in_menu_closed_manually", client, initialization);

public sealed class FacebookSignInStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("facebook_sign_in_started", client, initialization);

public sealed class FacebookSignInFinishedEvent(ClientBaseParameters client, InitializationParameters initialization, StepResultParameters result)
    : Event("facebook_sign_in_finished", client, initialization, result);

public sealed class SignInWithAppleStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("sign_in_with_apple_started", client, initialization);

public sealed class SignInWithAppleFinishedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("sign_in_with_apple_finished", client, initialization)
{
    public bool succeed { set => pairs["succeed"] = value; }
    public bool cancelled { set => pairs["cancelled"] = value; }
    public string? errorMessage { set => pairs["error_message"] = value; }
}

public sealed class RegistrationStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("registration_started", client, initialization)
{
    public string? mode { set => pairs["mode"] = value; }
}

public sealed class RegistrationFinishedEvent(ClientBaseParameters client, InitializationParameters initialization, StepResultParameters result)
    : Event("registration_finished", client, initialization, result);

public sealed class LoginStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("login_started", client, initialization);

public sealed class LoginFinishedEvent(ClientBaseParameters client, InitializationParameters initialization, StepResultParameters result)
    : Event("login_finished", client, initialization, result);

public sealed class AdMerraInitializationStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("admerra_initialization_started", client, initialization);

public sealed class AdMerraInitializationFinishedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("admerra_initialization_finished", client, initialization)
{
    public float timeInitializeAdMerra { set => pairs["time_initialize_admerra"] = value; }
    public float timeShowGdprWindow { set => pairs["time_show_gdpr_window"] = value; }
}

public sealed class ConnectToPlayersStartedEvent(ClientBaseParameters client, InitializationParameters initialization)
    : Event("connect_to_players_started", client, initialization);

public sealed class ConnectToPlayersFinishedEvent(ClientBaseParameters client, InitializationParameters initialization, StepResultParameters result)
    : Event("connect_to_players_finished", client, initialization, result)
{
    public string? ip { set => pairs["ip"] = value; }
}
