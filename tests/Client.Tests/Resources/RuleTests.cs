using com.game.manager;
using com.game.start;

namespace Lanternvale.Tests.Resources;

public class RuleTests
{
    [Theory]
    [InlineData("V3.1520", -1, 1, -2)]
    [InlineData("V3.1521", -1, 2, -2)]
    [InlineData("V3.1519", -1, 0, -2)]
    [InlineData("V3.1519.2.5", 2004, 2, 2005)] // an older version of a newer branch
    [InlineData("V3.1520.2.4", 2004, 1, 2004)]
    [InlineData("V3.1521.2.5", -1, 2, -2)]
    public void A_version_is_the_installed_one_newer_or_older(string id, int branch, int expected, int expectedBranch)
    {
        var listed = -2;
        Assert.Equal(expected, ClientUpdate.CheckUpdateVersion(id, 1520, branch, ref listed));
        Assert.Equal(expectedBranch, listed);
    }

    [Theory]
    [InlineData(1023, "1023B")]
    [InlineData(1024, "1KB")]
    [InlineData(1048575, "1023KB")]
    [InlineData(1048576, "1MB")]
    [InlineData(1572864, "1.5MB")]
    public void Sizes_are_told_shortly(long bytes, string text) => Assert.Equal(text, UpdateView.getBytesDes(bytes));

    [Fact]
    public void Models_lie_by_their_family()
    {
        Assert.Equal("Model/Monster/1001/Model/1001.assetbundle", UrlUtils.monsterModeUrl("1001", 1));
        Assert.Equal("Model/Role/1001/Model/1001.assetbundle", UrlUtils.monsterModeUrl("1001", 2));
        Assert.Equal("Model/Npc/300/Model/NPC_300.assetbundle", UrlUtils.npcModeUrl("300", 0));
        Assert.Equal("Model/Monster/1001/FBX/Materials/0.assetbundle", UrlUtils.npcMappingUrl("1001", 0, 1));
        Assert.Equal(("", null, ""), (UrlUtils.monsterMappingUrl("1001", 0, 1), UrlUtils.npcMappingUrl("300", 5, 0), UrlUtils.npcModeUrl("0", 0)));
    }
}
