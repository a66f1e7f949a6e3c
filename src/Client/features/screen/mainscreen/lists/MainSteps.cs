namespace com.game.module.main;

// What features do on the main screen's occasions. These are orders like those in src/Client/orders.

/// <summary>The main screen has been put together, once in a run.</summary>
[Order]
public enum MainBuilt
{
    MoneyBar,
    VipInfo,
    LuckDrawTips,
    MailTips,
}

/// <summary>The feature bar has opened and asked its buttons' rules.</summary>
[Order]
public enum BarOpened
{
    Activities,
    SummonedBoss,
    Welcome,
    FirstAnnouncement,
    LimitedGoods,
    ActivityHint,
}

/// <summary>The player has gained a level while the bar is open. Pop-ups go through <see cref="FirstShow.Prompt"/>, with Unfolding.Never.</summary>
[Order]
public enum BarLevelUp
{
    Buttons,
    UsableGoods,
    LevelCard,
    FirstRecharge,
    MonthCard,
    FirstCharge,
}

/// <summary>Once a second of the game while the bar is open, after its rules and dots.</summary>
[Order]
public enum BarSecond
{
    Buttons,
    LimitedGoods,
}

/// <summary>The bar has noticed that the day is no longer that of the login.</summary>
[Order]
public enum DayCrossed
{
    HellBoss,
}

/// <summary>
/// Rules for the exit button, of which the first that applies counts. One that applies calls <c>ExitQuestions.Ask(key)</c>, or asks in its own way.
/// </summary>
[Order]
public enum ExitQuestion
{
    TeamDungeon,
    Bosses,
    Homestead,
    Convoy,
    WorldBoss,
    Anywhere,
}

/// <summary>The player has answered the exit question with yes.</summary>
[Order]
public enum ExitChosen
{
    Convoy,
    Leave,
}
