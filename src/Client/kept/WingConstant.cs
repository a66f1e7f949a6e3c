namespace com.game.module.Role;

/// <summary>What the gift of free wings may ask for: a level, a day, a VIP level, a level of the wings.</summary>
public static class WingConstant
{
    public const int SendWingCondition_LV = 1, SendWingCondition_DAY = 2, SendWingCondition_VipLv = 3, SendWingCondition_WingLv = 4;
}
