/*
 * Answers that no storm day is open and no time is left; StormDayList starts empty, not null.
 */
namespace com.game.module.StormDay;

[Unbuilt]
public sealed partial class StormDayMode : BaseMode<StormDayMode>
{
    public bool IsStormDayOpen => false;
    public int StormDayTime => 0;
    public List<PStormDay> StormDayList { get; } = [];
    public bool IsOpenById(uint id) => false;
}
