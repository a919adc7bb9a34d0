using System.Numerics;
using Art.Icons;
using Art.Table;
using Art.Theme;
using Common.AvatarProvider;
using Common.Core.Common.Ui;
using Common.Core.Visualizers.Cue;
using Common.Core.Visualizers.Table;
using Common.Ui.Views;
using Common.View.Configs;
using Orvex;
using Ui.Templates;

namespace Common.Core.Pool8.UI;

using AvatarSpriteLoader = global::Common.AvatarSpriteLoader.AvatarSpriteLoader;

/// <summary>What menus show in the gallery, where no match is played.</summary>
internal static class Examples
{
    public static readonly Gradient violet = new(Palette.violet.Darker(8).ToColor(), Palette.violet.Lighter(8).ToColor());
    public static readonly Gradient azure = new(Palette.azure.Darker(8).ToColor(), Palette.azure.Lighter(8).ToColor());
    private static readonly Gradient _noGradient = new(Color.Clear, Color.Clear);
    private static readonly string[] _emojis = ["smile", "cool", "sad", "angry"];
    private static readonly string[] _phrases = ["Good luck!", "Nice shot!", "Oops!", "Well played!"];
    private static readonly Sprite _booster = Icons.Sprite("box violet");

    public static CueCardWidget.Context cueCard => new()
    {
        titleLocalizationKey = "AuroraCue", level = 7, cueTemplate = cuePreview, bodyBackgroundGradient = azure, levelBackgroundGradient = violet,
    };

    public static SceneObject cuePreview
    {
        get
        {
            Nodes.Original(static () => new CuePreview(CueLook.club), out var preview);
            return preview.sceneObject;
        }
    }

    public static AssistantCardWidget.Context assistant => new()
    {
        localizedName = "Bruno", assistantBigIcon = Icons.Sprite("cool"), abilityIcon = Icons.Sprite("compass"),
        energy = 4, maxEnergy = 6, additionalEnergyCount = 3, isEnoughCharge = true, level = 3,
    };

    public static CoreParametersBoosterCardInfoWidget.Context boosterCard => new()
    {
        coreParametersBoosterCardWidgetContext = new CoreParametersBoosterCardWidget.Context
        {
            boosterIcon = _booster, backgroundGradient = violet, titleText = "Master's chalk",
        },
        buffsContexts = [CreateBuff("energy", "Force"), CreateBuff("compass", "Accuracy"), CreateBuff("repeat", "Spin")],
    };

    public static SpinMenu.Context.SpinBooster spinBooster => new()
    {
        spinBuffFrameGradient = violet,
        coreParametersBoosterSpinInfoWidgetContext = new CoreParametersBoosterSpinInfoWidget.Context
        {
            boosterIcon = _booster, backGroundGradient = violet, titleText = "Master's chalk",
            buffImpactWidgetContext = new CoreParametersBuffImpactWidget.Context
            {
                buffIcon = Icons.Sprite("repeat"), backgroundGradient = azure, impactValueText = "+12%",
            },
        },
    };

    public static ProfileAvatarView CreateAvatar(string key) => new() { avatarProvider = new AvatarSpriteProvider(new AvatarSpriteLoader(new AvatarsConfig()), key) };

    /// <summary>The player is on turn.</summary>
    public static MainMenu.ClubMatchContext CreateMatch(Engine engine)
    {
        var table = new TableLayout((int)engine.screenSize.X, (int)engine.screenSize.Y);
        var corner = new Vector2(785, 436) * table.density;
        var center = new Vector2(table.center.X, engine.screenSize.Y - table.center.Y);
        return new MainMenu.ClubMatchContext
        {
            softCurrencyReward = 200,
            playerWidgetContext = CreatePlayer("Marlowe", "fox", 1286, true, 2, 4, 5, 7),
            opponentPlayerWidgetContext = CreatePlayer("Ottoline", "cat", 1302, false, 10, 12, 13, 15),
            screenLeftUpPoint = center + corner with { X = -corner.X },
            screenRightBottomPoint = center + corner with { Y = -corner.Y },
            spinPosition = new(.3f, .2f),
            spinButtonVisible = true,
            localPlayerCuePreview = cuePreview,
            opponentCuePreview = cuePreview,
            showCueAimWheel = true,
            playerForceControlBoosterFrameWidgetContext = new() { frameGradient = _noGradient },
            opponentForceControlBoosterFrameWidgetContext = new() { frameGradient = _noGradient },
            playerBuffsImpactCollectionWidgetContext = new(),
            opponentBuffsImpactCollectionWidgetContext = new(),
            messagesWidgetContext = new() { playerTurnMessageWidgetContext = new() },
            reactionsDeckWidgetContext = new()
            {
                emojiReactionWidgetContexts = [.. _emojis.Select(name => new EmojiReactionWidget.Context { sprite = Icons.Sprite(name) })],
                phraseReactionWidgetContexts = [.. _phrases.Select(text => new PhraseReactionWidget.Context { localizedText = text })],
            },
        };
    }

    /// <summary>The empty table, below a menu that has none of its own.</summary>
    public static void AddTable(SceneObject menu)
    {
        var size = menu.engine.screenSize;
        var picture = new Sprite(TableSurface.Paint(TableShapes.eightBall, new TableLayout((int)size.X, (int)size.Y)));
        var table = Nodes.Box().Fill().Name("Table").With<Image>(image => image.sprite = picture);
        new Node(menu).Add(table);
        table.rect.siblingIndex = 0;
    }

    private static ParticipantWidget.Context CreatePlayer(string name, string avatar, int rating, bool isOnTurn, params int[] balls) => new()
    {
        nickname = new() { value = name },
        clubPoints = rating,
        profileAvatarView = CreateAvatar(avatar),
        accountLevelIndex = 20,
        targetBallsSprites = [.. balls.Select(number => new BallIcon(number).ToSprite())],
        turnTotalTime = TimeSpan.FromSeconds(30),
        turnTimeLeft = TimeSpan.FromSeconds(22),
        needShowTimer = isOnTurn,
        isParticipantInfoLocked = !isOnTurn,
        isParticipantConnected = true,
    };

    private static CoreParametersBuffProfileWidget.Context CreateBuff(string icon, string name) => new()
    {
        buffIcon = Icons.Sprite(icon), backgroundGradient = azure, level = 2, buffName = name, buffNameColor = violet.Evaluate(0),
    };
}
