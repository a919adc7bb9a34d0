/*
 * Reads the public fields of a sounds config by reflection and appends a line to the builder for
 * each unit or preset that the manager's lists lack.
 */
using System.Text;
using QuarnMobile.SoundManager;

namespace Common.Sounds;

/// <summary>Finds events whose sound the sound manager doesn't know.</summary>
public static class TestSoundConfig
{
    public static void Test(SoundsConfig soundsConfig, SMConfig config, StringBuilder errorsBuilder)
    {
        // Reflection promises no order, so sorting by metadata token keeps the report steady.
        foreach (var field in typeof(SoundsConfig).GetFields().OrderBy(static field => field.MetadataToken))
        {
            // Null and values of other types match no case and are passed over.
            switch (field.GetValue(soundsConfig))
            {
                case SMAudioUnit unit:
                    Check(unit);
                    break;
                case SMSoundVariationsPreset preset:
                    // One preset can add several lines: its units are checked first, then the
                    // preset itself.
                    preset.unitVariations.ForEach(Check);
                    if (!config.soundVariationsPresets.Contains(preset))
                        errorsBuilder.AppendLine($"SoundConfig \"{preset.name}\" is not added in sound variations presets");
                    break;
            }
        }

        void Check(SMAudioUnit unit)
        {
            if (!config.soundUnits.Contains(unit))
                errorsBuilder.AppendLine($"SoundConfig \"{unit.name}\" is not added in sound units");
        }
    }
}
