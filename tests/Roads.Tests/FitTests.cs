using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Tables;
using Lanternvale.PracticeServer.Rules;

namespace Lanternvale.Tests;

public sealed class FitTests
{
    /// <summary>What a veteran finds in the bag is there to be spent, so it counts among the costs.</summary>
    [Fact]
    public void The_content_fits_together()
    {
        using var world = new PracticeServer.World(forVeterans: true);
        var bag = world.Create("ada", "Ada", job: 1, sex: 1, server: 1).Goods.InBag.Select(static goods => goods.goodsId);
        var sold = Shelves.Of(world).Wares.SelectMany(static ware => ware.Goods).Select(static goods => goods.id);

        var problems = Fit.Problems(Content.Project, new([.. sold, StarMazeMode.Stone], bag)).ToList();

        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
