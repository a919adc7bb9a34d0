namespace QuarnMobile.Analytics.Events.Client.Constants;

/// <summary>The names of the tutorials outside a match, and the numbers of their steps.</summary>
public static class MetaTutorials
{
    public static class NicknameAndAvatarChange
    {
        public const string Name = "NicknameAndAvatarChange";
        public const int InvitationStep = 1;
        public const int ApplyStep = 2;
    }

    public static class SecondMatch
    {
        public const string Name = "SecondMatch";
        public const int InvitationStep = 1;
        public const int StartMatchRequestStep = 2;
    }

    public static class OnboardingCompleted
    {
        public const string Name = "OnboardingCompleted";
        public const int CompletedStep = 1;
    }

    public static class FirstLeague
    {
        public const string Name = "LeagueIntroduction";
        public const int FirstShowStep = 1;
        public const int CongratulationsStep = 2;
        public const int FirstShowFinishStep = 3;
        public const int SecondShowStep = 4;
        public const int RegularRewardStep = 5;
        public const int ForcePushRewardStep = 6;
    }

    public static class FirstCue
    {
        public const string Name = "FirstCueObtained";
        public const int CueGiftMenuStep = 1;
        public const int AppliedGoodStep = 2;
    }

    public static class OpenFirstLootbox
    {
        public const string Name = "OpenFirstLootbox";
        public const int OpenLootboxInfoStep = 1;
        public const int StartUnlockingLootBoxStep = 2;
        public const int OpenNowStep = 3;
        public const int OpenStep = 4;
    }

    public static class OpenSecondLootbox
    {
        public const string Name = "OpenSecondLootbox";
        public const int OpenLootboxInfoStep = 1;
        public const int StartUnlockingLootBoxStep = 2;
        public const int OpenNowStep = 3;
        public const int OpenStep = 4;
    }

    public static class SelectCue
    {
        public const string Name = "SelectCueInDeck";
        public const int OpenEquipmentStep = 1;
        public const int CollectionNavigationInfoStep = 2;
        public const int CollectionCueInfoStep = 3;
        public const int CollectionCueClickStep = 4;
        public const int SelectClickStep = 5;
    }

    public static class SelectCueWithUpgrade
    {
        public const string Name = "SelectUpgradeCue";
        public const int OpenEquipmentTabStep = 1;
        public const int CollectionNavigationInfoStep = 2;
        public const int CollectionCueStep = 3;
        public const int ParametersInfoClickStep = 4;
        public const int UpgradeCueClickStep = 5;
        public const int SelectCueClickStep = 6;
    }

    public static class UpgradeCue
    {
        public const string Name = "UpgradeCue";
        public const int OpenEquipmentStep = 1;
        public const int CollectionCueStep = 2;
        public const int UpgradeCueClickStep = 3;
    }

    public static class SelectAssistant
    {
        public const string Name = "OpenAssistant";
        public const int OpenEquipmentTabStep = 1;
        public const int CollectionNavigationInfoStep = 2;
        public const int CollectionCardHintStep = 3;
        public const int CollectionCardClickStep = 4;
        public const int AbilityClickStep = 5;
        public const int EnergyClickStep = 6;
        public const int ExperienceClickStep = 7;
        public const int SelectClickStep = 8;
    }

    public static class SelectCoreParametersBooster
    {
        public const string Name = "GloveReceived";
        public const int OpenEquipmentTabStep = 1;
        public const int CollectionNavigationHintStep = 2;
        public const int CollectionCardHintStep = 3;
        public const int CollectionCardClickStep = 4;
        public const int CountHintStep = 5;
        public const int ParametersHintStep = 6;
        public const int LevelsHintStep = 7;
        public const int SelectClickStep = 8;
    }
}
