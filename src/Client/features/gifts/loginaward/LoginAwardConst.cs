namespace com.game.module.LoginAward;

public static class LoginAwardConst
{
    /// <summary>A group of days has four milestones, one every seven days.</summary>
    public const int LoginAward_7 = 7, LoginAwardItem_4 = 4, SignDay_30 = LoginAward_7 * LoginAwardItem_4, Type_level = 1;

    /// <summary>With PayGet today's reward is taken, and a payment brings it once more.</summary>
    public enum SignState { PayGet = 1, CanGet, HaveGet }

    public enum GiftType { ActivationCode = 1 }

    public enum GetStatus { UuReceive, Receive, HaveReveive }

    public enum AchieveGetState { UuReceive, Receive, HaveReveive }
}
