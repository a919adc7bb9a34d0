namespace Common.DataTypes;

public class WheelTicketPrice
{
    public WheelType type;
    public int count;
}
