namespace QuarnMobile.Gyroscope;

public interface IEvents
{
    event Action? onGyroUpdate;
}
