using Common.Core.Configuration.Table;

namespace Common.Core.Configuration;

public class TablesConfig
{
    public TableConfig tutorialTable = null!;
    public TableConfig bullsEyeTable = null!;
    public TableConfig clubTable = null!;
}
