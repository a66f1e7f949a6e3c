/*
 * Checks the sums behind elves: their attributes, own skills, feeding, the quality filter, and the
 * adventures they are sent on. The Stage holds one elf and one adventure building, and the
 * expected numbers follow from those rows. Most cases call one function with plain values; the
 * filter test clicks through a small tree of scene objects, and the adventure test hands its mode
 * a level before the tasks.
 */
using com.game.consts;
using com.game.data;
using com.game.module.Elf;
using com.game.module.ElfAdventure;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Model;
using PCustomDataType;
using Proto;

namespace Lanternvale.Tests.Features;

public sealed class ElfTests : IDisposable
{
    /// <summary>
    /// Attribute 1 starts at 100 and gains 10 a level. The star lists begin with the second star: 5
    /// for that one, 7 for the third.
    /// </summary>
    private readonly Stage _stage = new(
        new SysElfVo { unikey = 1, id = 1, att = [[1, 100, 10], [8, 0, 0]], star = [[[1, 5], [8, 9]], [[1, 7]]] },
        new SysGuideLimitVo { unikey = 354 }, new SysAdventureBuildVo { unikey = 1, function_all = [[1, 3], [2, 2], [3, 2]] });

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Level 5 gives 100 + 4 × 10 = 140. The third star gives 107 and not 112, since stars replace
    /// each other. Attribute 8 has to be absent from the result, both as a zero and as the second
    /// pair of a star.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 100)]
    [InlineData(5, 1, 140)]
    [InlineData(1, 2, 105)]
    [InlineData(1, 3, 107)]
    public void Level_and_the_first_pair_of_the_present_star_count(uint level, byte star, int health) =>
        Assert.Equal(new() { [PropertyConst.hp] = health }, ElfMode.ClaceElfBaseProperty(new PElf { elfId = 1, lvl = level, star = star }));

    /// <summary>
    /// Kind 44 reads triples of attribute, way and amount, and applies them in order: way 2 adds 50
    /// to make 250, then way 1 adds 10 percent to make 275. Kind 39 reads threshold, attribute and
    /// flat amount, and sums the tiers reached: a measure of 400 earns 10 + 20.
    /// </summary>
    [Theory]
    [InlineData(44, 0, new[] { 1, 1, 50 }, 300)]
    [InlineData(44, 0, new[] { 1, 2, 50, 1, 1, 10 }, 275)]
    [InlineData(39, 400, new[] { 100, 1, 10, 400, 1, 20, 600, 1, 40 }, 230)]
    [InlineData(39, 99, new[] { 100, 1, 10 }, 200)]
    public void An_own_skill_adds_its_bonuses_or_the_tiers_reached(int kind, long measure, int[] numbers, int health)
    {
        Dictionary<PropertyConst, int> attributes = new() { [PropertyConst.hp] = 200 };
        ElfTalent.Apply(new() { spcID = kind, spcArg = numbers }, measure, attributes);
        Assert.Equal(health, attributes[PropertyConst.hp]);
    }

    // Each level takes 100. The first food gives 10, the second 50.
    [Theory]
    [InlineData(25, 0, 9, 9, 0, 0, 25)] // at the cap
    [InlineData(24, 100, 0, 9, 0, 0, 25)] // what it holds pays the level
    [InlineData(24, 0, 0, 9, 0, 3, 25)] // exactly enough is topped up
    [InlineData(24, 0, 0, 2, 0, 2, 25)] // unless that was all
    [InlineData(24, 5, 99, 1, 5, 1, 25)] // the first kind pays only the rest
    [InlineData(1, 0, 4, 5, 4, 5, 3)]
    public void The_fast_choice_takes_what_the_cap_allows(uint level, uint exp, int small, int large, int takesSmall, int takesLarge, uint reaches)
    {
        // Worked for level 24 with 5 held: one large food makes 55, and five small ones make 105,
        // which reaches the cap of 25. From level 1, all nine foods give 290, enough for two
        // levels.
        var meal = new ElfMeal(new() { star = 1, lvl = level, exp = exp }, [new(1, small, 10), new(2, large, 50)], static _ => 100);
        meal.ChooseAll();
        Assert.Equal((takesSmall, takesLarge, reaches), (meal.Foods[0].Chosen, meal.Foods[1].Chosen, meal.Level));
        // Working the preview out again from the chosen foods must arrive at the same level as the
        // choice did.
        meal.Preview();
        Assert.Equal(reaches, meal.Level);
    }

    [Fact]
    public void The_drop_down_tells_each_handler_once_of_a_new_quality()
    {
        var root = new SceneObject("filter");
        var options = new SceneObject("btn_elftypeselect", root);
        var face = new SceneObject("btn_elftype", root).Add<Label>();
        new SceneObject("option", options).Add<Label>();
        var (tool, heard) = (new ElfQultFilterTool { gameobject = root }, new List<int>());
        tool.OnChangeFilter += heard.Add;
        // Adding the same handler a second time must not make it hear the news twice.
        tool.OnChangeFilter += heard.Add;
        // Choosing 0 tells nothing because it is the quality already set, and the second 3 is no
        // change either, so one message remains from three choices.
        foreach (var quality in (string[])["0", "3", "3"])
        {
            face.Get<UIWidgetContainer>()!.OnClick();
            Assert.True(options.ActiveSelf);
            // The test made a single option, so the entries named by their quality come from the
            // tool itself.
            options.Get<UIWidgetContainer>(quality)!.OnClick();
        }
        Assert.Equal([3], heard);
        Assert.Equal(("[dc36ff]SR", false), (face.Text, options.ActiveSelf));
    }

    // Two teams may be out. A task is not sent, running, done or collected.
    [Theory]
    [InlineData("rrd", true)]
    [InlineData("rrn", false)]
    [InlineData("rcc", true)]
    [InlineData("nc", true)]
    [InlineData("ccc", false)]
    public void The_task_dot_tells_of_a_reward_or_a_free_team(string tasks, bool isLit)
    {
        // The clock has to be set before the dot is read, because a task is running or done
        // depending on whether its time lies ahead of the server's.
        ServerTime.Instance.UpdateServerTime();
        var mode = new ElfAdventureMode();
        mode.OnAdventureLvl(new ElfAdventureLvlMsg_110_30 { lvl = 1 });
        mode.OnTask(new() { list = [.. tasks.Select(TaskIn)] });
        // A finished task lights the dot even with both teams out. With one team running and the
        // rest collected it is lit as well; once all are collected it is dark.
        Assert.Equal(isLit, mode.ShowTaskTips);

        static PElfAdventureTask TaskIn(char state) =>
            new() { time = state switch { 'n' => 0, 'r' => uint.MaxValue, _ => 1 }, isReward = (byte)(state == 'c' ? 1 : 0) };
    }

    /// <summary>
    /// Whole hours are counted and one is added, so 3600 seconds already cost two hours, 2 × 5 =
    /// 10.
    /// </summary>
    [Theory]
    [InlineData(3599, 5)]
    [InlineData(3600, 10)]
    [InlineData(5400, 10)]
    public void Hurrying_is_paid_by_the_hour_begun(long seconds, long price) => Assert.Equal(price, ExploreItem.PriceOfFinishing(seconds, hourly: 5));
}
