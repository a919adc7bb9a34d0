/*
 * Puts the whole configuration of the match together from the other asset classes, and makes here
 * what has no class of its own: the ball views, the table presets and the difficulties. Create
 * first makes the sounds and the two effects of the target game, because the configuration takes
 * several values from them. Lists by club follow BilliardAsset.ClubsCount, so they stay as long as
 * those in the core settings.
 */
using Art.Events;
using Art.Icons;
using Art.Table;
using Client.Core.BullsEye;
using Common.Core.BilliardBall;
using Common.Core.Configuration.Ball;
using Common.Core.Visualizers.Table;
using Common.Levels;
using Common.Sounds;
using Core.Configs.TableDifficulty;
using Orvex;

namespace Common.Core.Configuration.Assets;

internal static class CoreConfigurationAsset
{
    /// <summary>
    /// Counts the cue ball: the numbers run from 0 to 15, and "0" is the cue ball's id in
    /// BilliardAsset and BullsEyeAsset.
    /// </summary>
    public const int BallsCount = 16;

    public static CoreConfiguration Create()
    {
        var sounds = new SoundAssets();
        // The configuration holds scene objects as templates, so the nodes have to exist before it
        // is filled.
        Nodes.Original(out BilliardBullsEyeTargetDrawer target);
        Nodes.Original(out BilliardBullsEyeBallFx chalk);
        return new CoreConfiguration
        {
            core = BilliardAsset.Create(),
            soundManagerConfig = sounds.managerConfig,
            soundsConfig = sounds.soundsConfig,
            balls = CreateBalls(),
            cuesConfig = CuesAsset.Create(),
            currenciesConfig = new CurrenciesConfig
            {
                softCurrencyViewConfig = new() { letterforgeSprite = "<sprite name=Soft>" },
                hardCurrencyViewConfig = new() { letterforgeSprite = "<sprite name=Hard>" },
                freePriceLocalizationKey = "FreePrice",
            },
            emojisConfig = BotAsset.CreateEmojis(),
            pveConfig = LevelsAsset.Create(),
            tableDifficultiesConfig = CreateDifficulties(),
            bullsEyePveConfig = BullsEyeAsset.Create(),
            billiardBullsEyeTargetDrawerTemplate = target.sceneObject,
            billiardBullsEyeBallFxTemplate = chalk.sceneObject,
            tablesConfig = new TablesConfig
            {
                tutorialTable = TableAsset.Create("TutorialTable"),
                bullsEyeTable = TableAsset.Create("BullsEyeTable"),
                clubTable = TableAsset.Create("ClubTable"),
            },
            winStreak = new WinStreak.Config(),
            tablePresets = new TablePresets
            {
                items = [CreatePreset("Club", Pool8Table.Path), .. EventLook.all.Select(look => CreatePreset(look.key, EventTable.GetPath(look)))],
            },
            tableControlConfig = AimingAsset.CreateTableControl(),
            wheelControlAimAngleConfig = AimingAsset.CreateWheelControl(),
            ballAimHintsConfig = AimingAsset.CreateHints(),
        };
    }

    /// <summary>
    /// The key names the preset and the path its table. The background sound is the club's for each
    /// preset, event tables included.
    /// </summary>
    private static TablePresets.Item CreatePreset(string key, string path)
        => new() { key = key, tablePreset = new() { tableTemplatePath = path, soundKey = SoundAssets.ClubBackground } };

    /// <summary>
    /// Numbered balls use their number as id and texture. The level balls have keys for ids and
    /// take their textures from Red onwards in the order of Level.ballKeys, so the third key gets
    /// Red + 2; reordering the keys would swap the looks. The ice pictures start at "ice 1", which
    /// puts the picture for a freeze of n at index n - 1.
    /// </summary>
    private static BallsConfig CreateBalls()
    {
        Nodes.Original(out BallView view);
        return new BallsConfig
        {
            ballViews =
            [
                .. Enumerable.Range(0, BallsCount).Select(number => CreateBall($"{number}", number)),
                .. Level.ballKeys.Select((key, i) => CreateBall(key, Art.Table.Ball.Red + i)),
            ],
            frozenBallOverlaySprites = [.. Enumerable.Range(1, Level.MostFreeze).Select(freeze => Icons.Sprite($"ice {freeze}"))],
            viewPrefab = view.sceneObject,
        };
    }

    /// <summary>
    /// The number picks both the icon and the texture, so the flat picture and the ball on the
    /// table change together.
    /// </summary>
    private static BallViewConfig CreateBall(string id, int number) => new() { id = id, icon = new BallIcon(number).ToSprite(), texture = number };

    /// <summary>
    /// One difficulty for each club, at the club's index; the target game borrows that of the first
    /// club.
    /// </summary>
    private static TableDifficultiesConfig CreateDifficulties() => new()
    {
        difficulties = [.. Enumerable.Range(0, BilliardAsset.ClubsCount).Select(ClubTablesAsset.GetDifficulty)],
        bullsEyeDifficulty = ClubTablesAsset.GetDifficulty(0),
    };
}
