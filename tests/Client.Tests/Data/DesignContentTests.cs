/*
 * Builds design data from YAML tables and checks the result or the problems reported. One test
 * builds the project's real content; the others write small tables into a temporary folder, which
 * has the same layout and is deleted at the end. Build returns data and problems together, so a
 * mistake is read from the list and not caught as an exception.
 */
using com.game.data;
using Lanternvale.ContentBuilder.Tables;

namespace Lanternvale.Tests.Data;

public class DesignContentTests
{
    [Fact]
    public void The_tables_of_the_game_have_no_problems()
    {
        var (data, problems) = DesignDataBuilder.Build(Repository.Content);
        Assert.Empty(problems);
        // Reading adds the supplementary tables to the 205 of the file.
        Assert.Equal(205 + DesignTables.Supplement.Length, SysDataRead.Read(data).Count);
    }

    [Theory]
    [InlineData("SysNpcVo", "1: { name: Mo, mapid: 5 }", "tables/SysNpcVo.yaml(1): mapid: there is no 5 in SysMapVo")]
    [InlineData("SysRoleBaseInfoVo", "1: { SkillList: [0, 7] }", "tables/SysRoleBaseInfoVo.yaml(1): SkillList: there is no 7 in SysSkillBaseVo")]
    [InlineData("SysTask", "1: { trace_accept: c.9 }", "tables/SysTask.yaml(1): trace_accept: there is no 9 in SysGuideLimitVo")]
    [InlineData("SysTask", "1: { item_reward: [0, 5, 8, 1] }", "tables/SysTask.yaml(1): item_reward: there is no 8 in SysItemVo or SysEquipVo")]
    [InlineData("SysNpcVo", "1:\n  name: Mo\n  title: [3]", "tables/SysNpcVo.yaml(3): a single value is expected here")]
    [InlineData("SysNpcVo", "1:\n  model_url: 300", "tables/SysNpcVo.yaml(2): '300' is no whole number from 0 to 255")]
    [InlineData("SysNpcVo", "1:\n  colour: 2", "tables/SysNpcVo.yaml(2): SysNpcVo has no field 'colour'")]
    [InlineData("SysNpcVo", "1: {}\n1: {}", "tables/SysNpcVo.yaml(2): ")]
    [InlineData("SysNpcVo", "1: Mo", "tables/SysNpcVo.yaml(1): fields are expected here")]
    [InlineData("SysNpcVo", "- name: Mo", "tables/SysNpcVo.yaml(1): rows begin with their key")]
    [InlineData("SysNpc", "1: {}", "tables/SysNpc.yaml(1): there is no table of this name")]
    public void Mistakes_are_named_with_their_line(string table, string text, string problem)
    {
        // References are checked by their place in a value: in item_reward only the third number,
        // 8, is looked up, and in trace_accept the number after the dot. A 0 in SkillList refers
        // to nothing and is not reported.
        using var content = new TemporaryTables((table, text));
        // Single makes sure that one mistake causes one problem. Only the start is compared, as
        // the case of the doubled key leaves the rest of the message open.
        Assert.StartsWith(problem, Assert.Single(DesignDataBuilder.Build(content.Folder).Problems).ToString());
    }

    [Fact]
    public void Fields_left_out_take_the_files_default_or_nothing()
    {
        // Map 10001 replaces the default type 4 with 1 but keeps its music, and its resource is
        // empty because neither place gives one. The id is never written and comes from the row's
        // key.
        using var content = new TemporaryTables(("SysMapVo", """
            default: { type: 4, bgMusic: 1001 }
            10000: { resource: [[1001,0,0]], revive_cost: [1, 2] }
            10001: { type: 1 }
            """));
        var maps = SysDataRead.Read(DesignDataBuilder.Build(content.Folder).Data)["SysMapVo"].Values.Cast<SysMapVo>().ToList();
        // Both bgMusic and resource are text fields, so the number and the nested list arrive as
        // their written text.
        Assert.Equal([(10000, 4, "1001", "[[1001,0,0]]"), (10001, 1, "1001", "")], maps.Select(map => (map.id, map.type, map.bgMusic, map.resource)));
        Assert.Equal([1, 2], maps[0].revive_cost);
    }

    private sealed class TemporaryTables : IDisposable
    {
        /// <summary>
        /// Set before the constructor body runs, which already writes into it.
        /// </summary>
        public string Folder { get; } = Directory.CreateTempSubdirectory("tables").FullName;

        public TemporaryTables(params (string Table, string Text)[] files)
        {
            // The builder looks for the files in a folder named tables below the one it is given.
            Directory.CreateDirectory(Path.Combine(Folder, "tables"));
            foreach (var (table, text) in files)
                File.WriteAllText(Path.Combine(Folder, "tables", table + ".yaml"), text);
        }

        public void Dispose() => Directory.Delete(Folder, recursive: true);
    }
}
