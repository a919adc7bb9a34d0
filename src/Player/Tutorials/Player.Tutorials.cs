namespace Client.Player;

public partial interface IPlayer
{
    IntroTutorial.IModel introTutorialModel { get; }
    IntroTutorial.IController introTutorialController { get; }
    Tutorial.IModel firstMatchTutorialModel { get; }
    FirstMatchTutorial.IController firstMatchTutorialController { get; }
    SelectAvatarAndNicknameTutorial.IModel selectAvatarAndNicknameTutorialModel { get; }
    SelectAvatarAndNicknameTutorial.IController selectAvatarAndNicknameTutorialController { get; }
    Tutorial.IModel secondMatchTutorialModel { get; }
    Tutorial.IModel thirdMatchTutorialModel { get; }

    /// <summary>The name begins with a Cyrillic letter, as that of its record does.</summary>
    Tutorial.IModel сueGiftTutorialModel { get; }

    CueGiftTutorial.IController cueGiftTutorialController { get; }
    Tutorial.IEvents cueGiftTutorialEvents { get; }
    FirstLootBoxOpenTutorial.IModel firstLootBoxOpenTutorialModel { get; }
    FirstLootBoxOpenTutorial.IController firstLootBoxOpenTutorialController { get; }
    FirstLootBoxOpenTutorial.IAccelerationBuyer firstLootBoxOpenTutorialAccelerationBuyer { get; }
    Tutorial.IEvents firstLootBoxOpenTutorialEvents { get; }
    WelcomeLootBoxOpenTutorial.IModel welcomeLootBoxOpenTutorialModel { get; }
    Tutorial.IEvents welcomeLootBoxOpenTutorialEvents { get; }
    Tutorial.IModel selectCueTutorialModel { get; }
    SelectCueTutorial.IController selectCueTutorialController { get; }
    Tutorial.IEvents selectCueTutorialEvents { get; }
    UpgradeCueTutorial.IModel upgradeCueTutorialModel { get; }
    UpgradeCueTutorial.ICueUpgradeSoftBuyer cueTutorialUpgradeSoftBuyer { get; }
    UpgradeCueTutorial.IEvents upgradeCueTutorialEvents { get; }
    Tutorial.IModel coreParametersBoosterSelectTutorialModel { get; }
    CoreParametersBoosterSelectTutorial.IController coreParametersBoosterSelectTutorialController { get; }
    Tutorial.IModel selectAssistantTutorialModel { get; }
    SelectAssistantTutorial.IController selectAssistantTutorialController { get; }
    FirstLeagueTutorial.IModel firstLeagueTutorialModel { get; }
    FirstLeagueTutorial.IController firstLeagueTutorialController { get; }
    FirstLeagueTutorial.IEvents firstLeagueTutorialEvents { get; }
}

partial class Player
{
    private readonly IntroTutorial.PlayerComponent _introTutorial;
    private readonly FirstMatchTutorial.PlayerComponent _firstMatchTutorial;
    private readonly SelectAvatarAndNicknameTutorial.PlayerComponent _selectAvatarAndNicknameTutorial;
    private readonly SecondMatchTutorial.PlayerComponent _secondMatchTutorial;
    private readonly ThirdMatchTutorial.PlayerComponent _thirdMatchTutorial;
    private readonly CueGiftTutorial.PlayerComponent _cueGiftTutorial;
    private readonly FirstLootBoxOpenTutorial.PlayerComponent _firstLootBoxOpenTutorial;
    private readonly WelcomeLootBoxOpenTutorial.PlayerComponent _welcomeLootBoxOpenTutorial;
    private readonly SelectCueTutorial.PlayerComponent _selectCueTutorial;
    private readonly UpgradeCueTutorial.PlayerComponent _upgradeCueTutorial;
    private readonly CoreParametersBoosterSelectTutorial.PlayerComponent _coreParametersBoosterSelectTutorial;
    private readonly SelectAssistantTutorial.PlayerComponent _selectAssistantTutorial;
    private readonly FirstLeagueTutorial.PlayerComponent _firstLeagueTutorial;

    public IntroTutorial.IModel introTutorialModel => _introTutorial;
    public IntroTutorial.IController introTutorialController => _introTutorial;
    public Tutorial.IModel firstMatchTutorialModel => _firstMatchTutorial;
    public FirstMatchTutorial.IController firstMatchTutorialController => _firstMatchTutorial;
    public SelectAvatarAndNicknameTutorial.IModel selectAvatarAndNicknameTutorialModel => _selectAvatarAndNicknameTutorial;
    public SelectAvatarAndNicknameTutorial.IController selectAvatarAndNicknameTutorialController => _selectAvatarAndNicknameTutorial;
    public Tutorial.IModel secondMatchTutorialModel => _secondMatchTutorial;
    public Tutorial.IModel thirdMatchTutorialModel => _thirdMatchTutorial;
    public Tutorial.IModel сueGiftTutorialModel => _cueGiftTutorial;
    public CueGiftTutorial.IController cueGiftTutorialController => _cueGiftTutorial;
    public Tutorial.IEvents cueGiftTutorialEvents => _cueGiftTutorial;
    public FirstLootBoxOpenTutorial.IModel firstLootBoxOpenTutorialModel => _firstLootBoxOpenTutorial;
    public FirstLootBoxOpenTutorial.IController firstLootBoxOpenTutorialController => _firstLootBoxOpenTutorial;
    public FirstLootBoxOpenTutorial.IAccelerationBuyer firstLootBoxOpenTutorialAccelerationBuyer => _firstLootBoxOpenTutorial;
    public Tutorial.IEvents firstLootBoxOpenTutorialEvents => _firstLootBoxOpenTutorial;
    public WelcomeLootBoxOpenTutorial.IModel welcomeLootBoxOpenTutorialModel => _welcomeLootBoxOpenTutorial;
    public Tutorial.IEvents welcomeLootBoxOpenTutorialEvents => _welcomeLootBoxOpenTutorial;
    public Tutorial.IModel selectCueTutorialModel => _selectCueTutorial;
    public SelectCueTutorial.IController selectCueTutorialController => _selectCueTutorial;
    public Tutorial.IEvents selectCueTutorialEvents => _selectCueTutorial;
    public UpgradeCueTutorial.IModel upgradeCueTutorialModel => _upgradeCueTutorial;
    public UpgradeCueTutorial.ICueUpgradeSoftBuyer cueTutorialUpgradeSoftBuyer => _upgradeCueTutorial;
    public UpgradeCueTutorial.IEvents upgradeCueTutorialEvents => _upgradeCueTutorial;
    public Tutorial.IModel coreParametersBoosterSelectTutorialModel => _coreParametersBoosterSelectTutorial;
    public CoreParametersBoosterSelectTutorial.IController coreParametersBoosterSelectTutorialController => _coreParametersBoosterSelectTutorial;
    public Tutorial.IModel selectAssistantTutorialModel => _selectAssistantTutorial;
    public SelectAssistantTutorial.IController selectAssistantTutorialController => _selectAssistantTutorial;
    public FirstLeagueTutorial.IModel firstLeagueTutorialModel => _firstLeagueTutorial;
    public FirstLeagueTutorial.IController firstLeagueTutorialController => _firstLeagueTutorial;
    public FirstLeagueTutorial.IEvents firstLeagueTutorialEvents => _firstLeagueTutorial;
}
