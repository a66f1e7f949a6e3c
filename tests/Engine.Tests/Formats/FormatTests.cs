/*
 * Checks the readers for the three data formats: JSON text, loosely written XML and zip archives.
 * The text tests parse a sample and look values up, and text that does not fit must give null
 * instead of an exception. The archive test builds its zips in memory with Zip, writes them
 * through Files and unpacks them; there a bad archive must throw and leave nothing behind.
 */
using System.IO.Compression;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class FormatTests
{
    [Fact]
    public void Json_keeps_order_exact_numbers_and_points()
    {
        // The mix of kinds matters: 5.0 must keep its fraction, 3 must not gain one, and the
        // largest ulong must not pass through a double.
        var built = new Json { ["roleId"] = "12", ["gold"] = 5.0, ["level"] = 3, ["id"] = ulong.MaxValue, ["none"] = null, ["codes"] = Json.List("灯", 0.25, true) };
        const string text = """{"roleId":"12","gold":5.0,"level":3,"id":18446744073709551615,"none":null,"codes":["灯",0.25,true]}""";
        Assert.Equal(text, built.ToString());

        var read = Json.Parse(text);
        Assert.Equal(text, read.ToString());
        Assert.Equal((ulong.MaxValue, 12, 5.0, 3), (read["id"]!.ULong, read["roleId"]!.Int, read["gold"]!.Number, read["codes"]!.Count));
        // A name whose value is null still counts as there, and names differ by case.
        Assert.Equal((true, false, true), (read.Has("none"), read.Has("Level"), read["codes"]![0].Text == "灯"));
        Assert.Equal(9007199254740993, Json.Parse("[9007199254740993]")[0].Long); // a double would lose the last digit
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"a\":")]
    [InlineData("<html>")]
    [InlineData("[\"\\ud800\"]")] // half a character
    [InlineData("{\"\\ud800\":1}")]
    public void What_is_no_json_gives_nothing(string text) => Assert.Null(Json.TryParse(text));

    [Fact]
    public void Xml_is_read_leniently()
    {
        // Holds what a strict reader would refuse or a simple one trip over: a root inside a
        // comment, an attribute without a value, blanks around the equals sign and a > inside
        // quotes.
        var document = XMLParser.Parse("""
            <?xml version="1.0" encoding="utf-8"?><!DOCTYPE root>
            <!-- <root assetVersion="none"/> -->
            <root assetVersion = 'V3.1520' pkg_url="http://x/?a=1&amp;b=2" announce empty="">
              <version id="V3.1" /><other/>
              <version id="V3.2"><item name="a>b" size=""/><item name="c"/></version>
              <title>Hi <![CDATA[<b> & co]]> &lt;</title>
            </root>
            """)!;

        // A path goes by name, then by index among the children of that name, and @ asks for an
        // attribute.
        Assert.Equal("V3.1520", document.GetValue("root>0>@assetVersion"));
        // Entities stay as written, here and in the title below; CDATA loses just its wrapping.
        Assert.Equal("http://x/?a=1&amp;b=2", document.First("root")!.GetValue("@pkg_url"));
        Assert.Equal((null, ""), (document.GetValue("root>0>@announce"), document.GetValue("root>0>@empty")));
        Assert.Equal(["V3.1", "V3.2"], document.GetNodeList("root>0>version")!.Select(node => node.Attribute("id")));
        Assert.Equal(["a>b", "c"], document.GetNodeList("root>0>version>1>item")!.Select(node => node.Attribute("name")));
        Assert.Equal("Hi <b> & co &lt;", document.GetValue("root>0>title>0"));
        // An index past the end gives null for the whole path.
        Assert.Null(document.GetNodeList("root>0>version>7>item"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no tags")]
    [InlineData("<a><b></a></b>")]
    [InlineData("<a>")]
    [InlineData("<a b=\"1>")]
    [InlineData("</a>")]
    public void Xml_whose_tags_do_not_fit_gives_nothing(string text) => Assert.Null(XMLParser.Parse(text));

    [Fact]
    public void Archives_unpack_with_progress_and_may_not_reach_outside()
    {
        Headless.Start();
        Files.Wipe("");
        Files.Write("in/old.txt", "old");
        var steps = new List<(int, int)>();
        Files.Write("a.zip", Zip(("old.txt", "new"), ("地图/1.bin", "map")));
        ZipFiles.Extract("a.zip", "in", (done, all) => steps.Add((done, all)));
        Assert.Equal(("new", "map"), (Files.ReadText("in/old.txt"), Files.ReadText("in/地图/1.bin")));
        Assert.Equal([(1, 2), (2, 2)], steps);

        // The good entry comes first, so a reader that wrote before checking the rest would leave
        // fine.txt behind.
        Files.Write("bad.zip", Zip(("fine.txt", "x"), ("../outside.txt", "x")));
        Assert.Throws<InvalidDataException>(() => ZipFiles.Extract("bad.zip", "in"));
        Assert.False(Files.Exists("in/fine.txt") || Files.Exists("outside.txt"));

        // 4 MiB of zeros shrink to a few kilobytes, and such a ratio must be refused.
        Files.Write("bomb.zip", Zip(("fine.txt", "x"), ("zeros.bin", new('\0', 4 << 20))));
        Assert.Throws<InvalidDataException>(() => ZipFiles.Extract("bomb.zip", "in"));
        Assert.False(Files.Exists("in/fine.txt"));
    }

    private static byte[] Zip(params (string Name, string Text)[] entries)
    {
        using var bytes = new MemoryStream();
        // The archive writes its directory when it is closed, so this block must end before the
        // bytes are taken. An entry must likewise be closed before the next is opened.
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, text) in entries)
                using (var writer = new StreamWriter(zip.CreateEntry(name).Open())) writer.Write(text);
        return bytes.ToArray();
    }
}
