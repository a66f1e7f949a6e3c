/*
 * Gives a test its own temporary folder, with sources under "in" and built bundles under "out".
 * The constructor writes the basic sources, Write adds or replaces others, and Open or Build must
 * run before Load can find a bundle. Dispose removes the whole folder.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

/// <summary>A content folder made for one test, with two sprites to begin with.</summary>
internal sealed class SampleContent : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("content").FullName;

    public SampleContent()
    {
        Write("tables/SysNpcVo.yaml", "{}");
        Write("art/atlases.txt", "common: UI/Common/common.assetbundle");
        Write("art/defs.xml", "<defs/>");
        Write("art/sheets/all.xml", """
            <sprites atlas="common">
              <sprite name="dot" size="10,6"><rect x="2" y="1" width="5" height="3" fill="#F00"/></sprite>
              <sprite name="frame" size="20" border="6"><rect width="20" height="20" fill="#00F"/></sprite>
            </sprites>
            """);
    }

    public string Input => Path.Combine(_folder, "in");
    public string Output => Path.Combine(_folder, "out");

    public void Write(string file, string text)
    {
        // Missing folders are made on the way, and a file of the same name is overwritten.
        var path = Path.Combine(_folder, "in", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Delete(string file) => File.Delete(Path.Combine(_folder, "in", file));

    public (int Made, IReadOnlyList<Problem> Problems) Build() => Builder.Build(Path.Combine(_folder, "in"), Output);

    /// <summary>Builds one panel and places a copy of it in the world.</summary>
    public SceneObject Open(string xml)
    {
        // The address is fixed, so a second call replaces the source and the bundle of the first.
        // Any problem in the whole folder fails the test here, not only one in this panel.
        Write("ui/Test/TestView.xml", xml);
        Assert.Empty(Build().Problems);
        return SceneObject.Copy((SceneObject)Load("UI/Test/TestView.assetbundle"));
    }

    public EngineObject Load(string address) => Bundle.Open(Path.Combine(Output, address)).Main!;

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
