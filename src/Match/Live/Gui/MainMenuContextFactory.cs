using System.Numerics;
using Client.Core;
using Common.Core.Common.Ui;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;

namespace Common.Core.Pool8.Scenarios;

internal sealed class MainMenuContextFactory(CoreScenarioContext context, BoosterViews boosters)
{
    private readonly ComponentsContainer _components = context.components;

    public MainMenu.BaseContext GenerateMainMenuContext()
    {
        var (player, opponent, stage) = (_components.localPlayer, _components.opponent, context.stage);
        MainMenu.BaseContext menu = context.matchContext switch
        {
            ClubMatchContext club
                => new MainMenu.ClubMatchContext { softCurrencyReward = club.rewardContext.softCurrencyReward, isFirstMatch = club.isFirstMatch },
            VipBrawlMatchContext => new MainMenu.VipBrawlContext(),
            WinStreakMatchContext winStreak => new MainMenu.WinStreakContext { logoSprite = winStreak.logoSprite },
            var other => throw new ArgumentOutOfRangeException(nameof(context.matchContext), other, null),
        };
        menu.showCueAimWheel = _components.aimWheelAvailability.isAvailable;
        menu.leftHanded = _components.leftHanded.isLeftHanded;
        menu.forceBuffImpactWidgetContext = boosters.forceImpact.GetForceBuffImpactWidgetContext();
        menu.playerForceControlBoosterFrameWidgetContext = boosters.playerFrame.GetForceControlBoosterFrameWidgetContext();
        menu.opponentForceControlBoosterFrameWidgetContext = boosters.opponentFrame.GetForceControlBoosterFrameWidgetContext();
        menu.playerBuffsImpactCollectionWidgetContext = boosters.playerImpacts.GetPredictBuffsImpactCollectionWidgetContext();
        menu.opponentBuffsImpactCollectionWidgetContext = boosters.opponentImpacts.GetPredictBuffsImpactCollectionWidgetContext();
        menu.localPlayerCuePreview = context.GetCueConfig(player).viewConfig.cuePreviewPrefab;
        menu.opponentCuePreview = context.GetCueConfig(opponent).viewConfig.cuePreviewPrefab;
        menu.playerWidgetContext = CreatePlate(player, true);
        menu.opponentPlayerWidgetContext = CreatePlate(opponent, context.externalOpponentConnectionStateModel.isConnected);
        (menu.screenLeftUpPoint, menu.screenRightBottomPoint) = new ScreenTable(stage.billiardCamera, stage.table.walls).GetWallsScreenBorder();
        menu.spinPosition = (Vector2)_components.spinPosition.spinPosition;
        menu.spinButtonVisible = _components.controllingParticipant.isPlayerTurn;
        menu.messagesWidgetContext = new()
        {
            playerTurnMessageWidgetContext = new()
            {
                playerBoosterInfoWidgetContext = CreateBoosterInfo(player.booster),
                opponentBoosterInfoWidgetContext = CreateBoosterInfo(opponent.booster),
            },
        };
        menu.reactionsDeckWidgetContext = new()
        {
            emojiReactionWidgetContexts
                = [.. player.reactions.emojiContexts.Select(emoji => new EmojiReactionWidget.Context { sprite = emoji.emojiIcon })],
            phraseReactionWidgetContexts
                = [.. player.reactions.phraseContexts.Select(phrase => new PhraseReactionWidget.Context { localizedText = phrase.phraseLocalized })],
        };
        return menu;
    }

    private ParticipantWidget.Context CreatePlate(Participant participant, bool isConnected)
    {
        var (match, timeLeft) = (context.matchContext, _components.controllingParticipant.turnTimeLeft);
        return new()
        {
            nickname = new() { value = participant.nickname.value, isPremium = participant.nickname.isPremium },
            clubPoints = participant.clubs.clubPoints,
            accountLevelIndex = participant.accountProgress.levelIndex,
            accountLevelBackground = participant.league.accountLevelBackgroundPrefab,
            profileAvatarView = participant.avatar.avatarView,
            targetBallsSprites =
            [
                .. _components.balls.GetUnPocketedBallsByTargetType(participant.ballsTarget.targets)
                    .Select(ball => context.ballsConfig.ballViews[ball.physBallId].icon),
            ],
            turnTotalTime = match.isReconnecting ? match.initialMatchState.timeoutUtc - match.initialTurnStartTime : timeLeft,
            turnTimeLeft = timeLeft,
            needShowTimer = _components.isAiming && participant == _components.shooter,
            isParticipantConnected = isConnected,
            isParticipantInfoLocked = participant != _components.shooter,
        };
    }

    private static CoreParametersBoosterInfoWidget.Context? CreateBoosterInfo(Components.CoreParametersBooster.IModel booster)
        => !booster.hasBooster ? null : new()
        {
            boosterIcon = booster.boosterIcon,
            buffsContexts =
            [
                .. booster.buffs.Select(buff => new CoreParametersBuffInfoWidget.Context
                {
                    buffIcon = buff.buffIcon,
                    backgroundGradient = buff.backgroundGradient,
                    level = buff.level,
                }),
            ],
        };
}
