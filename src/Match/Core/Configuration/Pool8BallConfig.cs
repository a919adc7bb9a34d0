using Common.DataTypes;

namespace Common.Core.Configuration;

public class Pool8BallConfig
{
    public BallType type;
    public string viewId = null!;
}
