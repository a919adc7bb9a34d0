/*
 * Makes the parameters of practice, level, tutorial and bull's-eye tables, and plays the
 * bull's-eye game round by round. Each factory creates a fresh context whose cue passes through
 * SetUp, so these tables share the cue key and specification of ExampleMatch. The configuration is
 * looked up on each call, so its static container must be filled first. MenuStage chooses the
 * factory by the menu it shows, and starts PlayBullsEye once the table is loaded.
 */
using System.Collections;
using Art.Icons;
using Client.Core.BullsEye;
using Client.Core.Modes;
using Common.Core;
using Common.Core.Configuration;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Core.Examples;

/// <summary>Tables without a server, on which the gallery and the tests show menus.</summary>
public static class ExampleTables
{
    private static CoreConfiguration config => CoreConfigurationStaticContainer.instance;
    /// <summary>
    /// The first table preset, the same one that ExampleMatch uses.
    /// </summary>
    private static string clubTablePath => config.tablePresets.items[0].tablePreset.tableTemplatePath;

    public static PracticeParameters CreatePractice() => new()
    {
        tableVisualizationTemplatePath = clubTablePath,
        tableConfig = config.tablesConfig.clubTable,
        context = new() { cue = SetUp(new Common.Core.Practice.Context.Cue()) },
    };

    /// <summary>
    /// The name goes into pveName; MenuStage passes that of the first level in the config.
    /// </summary>
    public static PveParameters CreateLevel(string name) => new()
    {
        tableVisualizationTemplatePath = clubTablePath,
        tableConfig = config.tablesConfig.clubTable,
        pveName = name,
        context = new() { cue = SetUp(new Common.Core.Pve.Context.Cue()) },
    };

    public static TutorialParameters CreateTutorial() => new()
    {
        tableVisualizationTemplatePath = clubTablePath,
        tableConfig = config.tablesConfig.tutorialTable,
        tableDifficulty = config.tableDifficultiesConfig.difficulties[0],
        context = new() { cue = SetUp(new Common.Core.Tutorial.Context.Cue()) },
    };

    public static BullsEyeParameters CreateBullsEye() => new()
    {
        tableVisualizationTemplatePath = config.bullsEyePveConfig.tableVisualizationTemplatePath,
        tableConfig = config.tablesConfig.bullsEyeTable,
        context = new() { cue = SetUp(new Common.Core.BullsEye.Context.Cue()) },
        matchControlPreferences = new LocalMatchControlPreferences(config.tableControlConfig),
    };

    /// <summary>One target after another; each until it is hit.</summary>
    internal static IEnumerator PlayBullsEye(BullsEyePve game)
    {
        var tables = config.bullsEyePveConfig.bullsEyeTableConfigs;
        // The loop has no end of its own and runs until its procedure is stopped. The index grows
        // without limit and is wrapped on use: with 3 targets, index 4 gives 4 % 3 = 1.
        for (var table = 0; ;)
        {
            // From the second round on, the last target has to be cleared before the next is
            // prepared.
            if (game.hasTableContext)
                yield return game.ClearTable().WaitFinishedProcess();
            game.coreBullsEyePveScreen.SetRewards(CreateRewards());
            yield return game.PrepareTable(
                BullsEyePve.TableContext.Of(tables[table % tables.Length], isFree: true, _ => false), config.soundsConfig.bullsEyeCircleSoundNames)
                .WaitFinishedProcess();

            game.StartMatch();
            // Yields once per check, so the game can go on while the shot is awaited.
            while (!game.hasResult)
                yield return null;
            // Only a hit moves the index on. After a miss it stays, and the next round prepares
            // the same target again.
            if (game.result is BullsEyePve.SuccessResult hit)
            {
                table++;
                yield return game.PlayWinAnimation(hit.knockedOutIndex).WaitFinishedProcess();
            }
            else
            {
                yield return game.PlayLoseAnimation().WaitFinishedProcess();
            }
            // Dropped last, after the animation, so that the next round's wait for hasResult
            // doesn't start with this round's result.
            game.DropResult();
        }
    }

    private static CoreBullsEyeRewardWidget.Context[] CreateRewards() =>
    [
        new() { coreGoodView = new SoftCurrencyCoreGoodView(100) },
        new() { coreGoodView = new SoftCurrencyCoreGoodView(1500) },
        new() { coreGoodView = new LootBoxPackCoreGoodView(Icons.Sprite("box"), 3) },
        new() { coreGoodView = new HardCurrencyCoreGoodView(20) },
        new() { coreGoodView = new LootBoxCoreGoodView(Icons.Sprite("chest gold"), "Gold") },
    ];

    /// <summary>
    /// Fills in the cue it is given and returns that same object. Being generic, it keeps the
    /// caller's own cue type, so the call fits inside an object initializer.
    /// </summary>
    private static T SetUp<T>(T cue) where T : TableCue
    {
        cue.cueKey = ExampleMatch.CueKey;
        cue.cueLevelSpecification = ExampleMatch.CreateCueSpecification(config);
        return cue;
    }
}
