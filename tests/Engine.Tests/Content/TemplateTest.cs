using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Tests.Content;

/// <summary>Base of tests that write templates into a folder of their own.</summary>
public abstract class TemplateTest : LoopTest
{
    private readonly string usual = Templates.Folder;
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    protected TemplateTest()
    {
        Templates.Register(typeof(TemplateTest).Assembly);
        Templates.Folder = folder.FullName;
        Write("styles", """
            <Styles>
              <Color name="ink" value="#3b2330"/>
              <Element name="Text" is="Node" fontSize="40"><Add component="Label"/></Element>
              <Element name="Row" is="Node"><Add component="HorizontalGroup"/></Element>
              <Element name="Card" is="Node" caption="none">
                <Text name="captionT" text="$caption"/>
                <Node name="body"><Children/></Node>
                <Node name="mark" if="marked"/>
              </Element>
              <Style name="small" fontSize="28" color="ink"/>
              <Style name="loop" style="loop"/>
            </Styles>
            """);
    }

    public override void Dispose()
    {
        Templates.Folder = usual;
        folder.Delete(recursive: true);
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    protected string Write(string address, string text)
    {
        string file = Path.Combine(folder.FullName, $"{address}.xml");
        File.WriteAllText(file, text);
        return file;
    }

    /// <summary>A copy of a template with this text, in the scene.</summary>
    protected SceneObject Make(string text)
    {
        Write("Test", text);
        return Stage.Add(Templates.Load("Test").Copy());
    }
}
