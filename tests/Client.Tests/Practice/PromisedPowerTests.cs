using com.game.consts;
using com.game.data;
using com.game.utils;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Rules;
using static Lanternvale.PracticeServer.Verbs;

namespace Lanternvale.Tests.Practice;

/// <summary>The power that a panel writes beside a thing is what a hero gains by it, whatever his calling.</summary>
public sealed class PromisedPowerTests
{
    private const int Level = 90;

    public static TheoryData<int> Callings => [1, 2, 3];

    public PromisedPowerTests() => _ = ContentBuilder.Content.Folder;

    [Theory]
    [MemberData(nameof(Callings))]
    public void A_mount_or_pet_is_worth_the_sum_of_its_talents(int job)
    {
        Assert.All(Rows<SysMount>().Where(static row => !row.isDouble), row => Gives(row.att));
        Assert.All(Rows<SysTrumpVo>(), row => Gives(row.att));

        void Gives(uint[][] talents)
        {
            var sum = new Attributes(job, Level);
            foreach (var talent in talents)
            {
                var (attribute, value) = Raising.Gift(new() { key = talent[0], val = talent[1] }, bonus: 0);
                sum.Add(attribute, value);
            }
            Assert.Equal((ulong)talents.Sum(static talent => talent[1]), sum.Power);
        }
    }

    /// <summary>Looks and the stages of pets are weighed as for a hero of the first level, the god stone as for this one.</summary>
    [Theory]
    [MemberData(nameof(Callings))]
    public void A_sum_of_attributes_is_worth_what_the_client_works_out(int job)
    {
        Assert.All(Rows<SysTrumpAdvance>().SelectMany(static row => row.att), pairs => IsWorthIt(pairs, level: 1));
        Assert.All(Rows<SysWardrobeVo>(), row => IsWorthIt([row.att, .. row.enchant.Select(static range => new[] { range[0], range[2] })], level: 1));
        Assert.All(Rows<SysWardrobeVo>(), row => IsWorthIt(row.att_2, level: 1));
        Assert.All(Rows<SysGodStoneVo>(), row => IsWorthIt(row.attr, Level));

        void IsWorthIt(uint[][] pairs, int level)
        {
            var told = new Dictionary<PropertyConst, int>();
            foreach (var pair in pairs) GoodsConst.AddProperyDic(told, (PropertyConst)pair[0], (int)pair[1]);
            Assert.Equal(PowerOf(job, pairs), GoodsConst.CalcFightPoint(told, VoUtils.getAttType(job), level));
        }
    }

    /// <summary>What a share is worth depends on who has it.</summary>
    [Theory]
    [MemberData(nameof(Callings))]
    public void A_title_is_worth_what_it_says(int job) => Assert.All(Rows<SysTitleVo>().Where(static title => Numbers(title.attr_2) is []),
        title => Assert.Equal((ulong)title.capacity, PowerOf(job, Numbers(title.attr).Chunk(3))));

    private static ulong PowerOf(int job, IEnumerable<uint[]> rows)
    {
        var sum = new Attributes(job, Level);
        sum.Add(rows);
        return sum.Power;
    }
}
