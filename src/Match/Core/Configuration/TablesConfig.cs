using Common.Core.Configuration.Table;

namespace Common.Core.Configuration;

public class TablesConfig
{
    public TableConfig tutorialTable = null!;
    public TableConfig bullsEyeTable = null!;
    public TableConfig clubTable = null!;
}

/// <summary>What a table looks and sounds like, by key.</summary>
public class TablePresets
{
    public List<Item> items = [];

    public string[] GetPresetKeys() => [.. items.Select(item => item.key)];

    public TablePresetConfig GetTablePreset(string key) => items.First(item => item.key == key).tablePreset;

    public class Item
    {
        public string key = null!;
        public TablePresetConfig tablePreset = null!;
    }

    public class TablePresetConfig
    {
        public string tableTemplatePath = null!;
        public string soundKey = null!;
    }
}
