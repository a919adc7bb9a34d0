using Client.Core.BullsEye;
using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.TableControl;
using Common.Sounds;
using Core.Configs.Cues;
using Core.Configs.TableDifficulty;
using QuarnMobile.SoundManager;

namespace Common.Core.Configuration;

/// <summary>Everything that can be tuned about a match on the device.</summary>
public class CoreConfiguration
{
    public BilliardConfig core = null!;
    public SMConfig soundManagerConfig = null!;
    public SoundsConfig soundsConfig = null!;
    public BallsConfig balls = null!;
    public CuesConfig cuesConfig = null!;
    public CurrenciesConfig currenciesConfig = null!;
    public EmojisConfig emojisConfig = null!;
    public PveConfig pveConfig = null!;
    public TableDifficultiesConfig tableDifficultiesConfig = null!;
    public BullsEyePveConfig bullsEyePveConfig = null!;
    public BilliardBullsEyeTargetDrawer billiardBullsEyeTargetDrawerTemplate = null!;
    public BilliardBullsEyeBallFx billiardBullsEyeBallFxTemplate = null!;
    public TablesConfig tablesConfig = null!;
    public WinStreak.Config winStreak = null!;
    public TablePresets tablePresets = null!;
    public TableControlConfig tableControlConfig = null!;
    public WheelControlAimAngleConfig wheelControlAimAngleConfig = null!;
    public BallAimHintsConfig ballAimHintsConfig = null!;
}
