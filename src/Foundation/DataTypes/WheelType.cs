namespace Common.DataTypes;

public enum WheelType
{
    Basic = 0,
    Premium = 1,
}
