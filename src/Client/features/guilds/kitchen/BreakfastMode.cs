namespace com.game.module.Kitchen;

/// <summary>Breakfast is booked the day before. Those who get up for it share what the sleepers have paid.</summary>
public sealed partial class BreakfastMode : BaseMode<BreakfastMode>
{
    public const int GET_INFO = 1;

    public CampBreakfastInfoMsg_115_31? breakfastInfo { get; private set; }

    public void GetBreakfastInfo(CampBreakfastInfoMsg_115_31? msg)
    {
        if (msg == null) return;
        breakfastInfo = msg;
        DataUpdate(GET_INFO);
    }
}
