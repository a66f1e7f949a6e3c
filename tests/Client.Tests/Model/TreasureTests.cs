using com.game.data;
using com.game.module.Trump;
using com.game.vo;

namespace Lanternvale.Tests.Model;

public sealed class TreasureTests
{
    [Theory]
    [InlineData(-1, "Pip", "frame_item_G")]
    [InlineData(1, "[00d124]Pip+1[-]", "frame_item_G")]
    [InlineData(2, "[009CED]Pip[-]", "frame_item_B")]
    [InlineData(11, "[FF6600]Pip+3[-]", "frame_item_O")]
    [InlineData(13, "[fffc01]Pip+1[-]", "frame_item_Y")]
    public void A_grade_has_its_band(int grade, string name, string frame) =>
        Assert.Equal((name, frame), (TrumpLogic.GetPetName(grade, "Pip", true), TrumpLogic.GetTrumpColorBorder(grade)));

    [Fact]
    public void A_clone_of_a_formation_has_rows_of_its_own_and_a_flat_view_shares_them()
    {
        LingBaoGroupItemVO Row(uint main, uint assist) => new(TRUMP_GROUP_TYPE.First, 0, 0) { lingbaoID = main, trumpIDList = [assist] };
        var formation = new LingBaoGroupVO { group = [[Row(1, 2)], [Row(2, 3)]], hpData = new() { [1] = 5, [2] = 0 } };
        formation.clone().RemoveTrumpID(3);
        formation.covent().RemoveTrumpID(2);
        Assert.Equal((true, false, true), (formation.CheckTrumpByID(3), formation.CheckTrumpByID(2), formation.CheckContainPetById(2)));
        Assert.False(formation.isHaveNullHpLingBao()); // the first row decides
    }

    [Theory]
    [InlineData(11, new[] { 1, 2, 3 }, "", 0)]
    [InlineData(13, new[] { 1, 2 }, "0 0 0", 0)]
    [InlineData(13, new[] { 1, 2, 3 }, "1 2 3", 0)]
    [InlineData(20, new[] { 1, 2 }, "0 1 2", 0)]
    [InlineData(32, new[] { 25_000 }, "", 2)]
    public void A_talent_becomes_an_effect(byte type, int[] arguments, string effect, uint mana)
    {
        var treasure = new TrumpVo();
        TrumpLogic.ParseSpecEffect(treasure, new SysSkillBaseVo { spcID = type, spcArg = arguments, buff_id = [] });
        var stored = treasure.trumpSpecialEffects.Values.SelectMany(static list => list).Select(static one => $"{one.rate} {one.intArg1} {one.intArg2}");
        Assert.Equal((effect, mana), (string.Concat(stored), treasure.addMasterMpRecover));
    }
}
