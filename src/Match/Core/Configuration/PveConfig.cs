namespace Common.Core.Configuration;

public class PveConfig
{
    public PveLevelConfig[] pveMatchesConfigs = [];
}
