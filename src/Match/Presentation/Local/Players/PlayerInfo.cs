using Client.Core.Dialogs;
using Client.Core.Menus;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match.Participant;

namespace Client.Core.Players;

/// <summary>Fills the dialog about a participant with what the match knows of them.</summary>
public static class PlayerInfo
{
    public static void Show(int playerIndex)
    {
        if (CoreMenuMangerStaticContainer.instance is not { } menuManager)
            return;
        menuManager.GetDialogComponent<CorePlayerInfoDialog>(CorePlayerInfoDialog.DialogName).Prepare(CreatePlayerInfoDialogContext(playerIndex));
        menuManager.ShowDialog(CorePlayerInfoDialog.DialogName);
    }

    private static CorePlayerInfoDialog.Context CreatePlayerInfoDialogContext(int playerIndex)
    {
        var participant = Billiard8Pool.instance.participants[playerIndex];
        var matchPlayer = participant.miscModel.matchPlayer;
        return new()
        {
            nickname = new() { value = participant.nicknameModel.value, isPremium = participant.nicknameModel.isPremium },
            avatar = matchPlayer.avatar,
            cue = participant.cuesDeckModel.context.cue,
            matchAssistant = GetAssistant(participant),
            needShowOpponentReactionShowingLockerWidget = playerIndex != Billiard8Pool.instance.playerParticipantIndex,
            accountProgressLevelIndex = matchPlayer.accountProgressLevelIndex,
            levelBackground = matchPlayer.levelBackground,
            coreParametersBoosterCardInfoWidgetContext = GetCoreParametersBoosterCardInfoContext(participant),
        };
    }

    private static MatchAssistant? GetAssistant(Participant participant) => participant.assistantModel is { isAssistantInDeck: true } assistant
        ? new()
        {
            localizedName = assistant.localizedName,
            assistantBigIcon = assistant.assistantBigIcon,
            energy = assistant.energy,
            maxEnergy = assistant.maxEnergy,
            additionalEnergyCount = assistant.additionalEnergyCount,
            isEnoughCharge = assistant.isEnoughCharge,
            abilityIcon = assistant.ability.icon,
            level = assistant.level,
        }
        : null;

    private static CoreParametersBoosterCardInfoWidget.Context? GetCoreParametersBoosterCardInfoContext(Participant participant)
    {
        if (!participant.coreParametersBooster.hasBooster)
            return null;
        var booster = participant.coreParametersBooster.booster;
        return new()
        {
            coreParametersBoosterCardWidgetContext = new()
            {
                boosterIcon = booster.icon, backgroundGradient = booster.backgroundGradient, titleText = booster.name,
            },
            buffsContexts = [.. booster.buffs.Select(static buff => new CoreParametersBuffProfileWidget.Context
            {
                buffIcon = buff.buffIcon,
                backgroundGradient = buff.backgroundGradient,
                level = buff.levelIndex,
                buffName = buff.buffName,
                buffNameColor = buff.buffNameColor,
            })],
        };
    }
}
