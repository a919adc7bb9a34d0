namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Each group of menus owns a block of canvas sort orders, so all its menus stand over those of the groups before it.</summary>
public static class MenuGroup
{
    public sealed class Config
    {
        public int menuSortOrderStep { get; init; }

        /// <summary>The most menus on the group's stack, those that are still hiding included.</summary>
        public int capacity { get; init; }

        public int groupSortOrderStep => menuSortOrderStep * capacity;
    }

    public sealed record Model(Config menuGroupConfig, int startingSortOrder);

    public sealed class System
    {
        private readonly Dictionary<string, Model> _groups = [];

        /// <summary>The groups lie over each other in the order of the dictionary.</summary>
        public System(Dictionary<string, Config> groupConfigs)
        {
            var startingSortOrder = 0;
            foreach (var (name, config) in groupConfigs)
            {
                _groups.Add(name, new Model(config, startingSortOrder));
                startingSortOrder += config.groupSortOrderStep;
            }
        }

        public IReadOnlyDictionary<string, Model> groups => _groups;
    }
}
