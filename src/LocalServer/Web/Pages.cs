/*
 * Answers GET requests through routes that the constructor registers on the server's web: a
 * greeting, the caller's address, and each configured page. A page gets one address that picks the
 * language from the request and one more for each translation. Both end in Show, which renders the
 * page anew for the request.
 */
using System.Net;

namespace LocalServer;

/// <summary>The internet check, the caller's own address, and the pages that the game links to.</summary>
public sealed class Pages : Service
{
    public Pages(Server server, Config config)
    {
        server.web.Map("GET", "/", _ => WebResponse.Text("Lamplight's server is running."));
        server.web.Map("GET", "/ip", request => WebResponse.Text(request.sender.ToString()));
        foreach (var (name, translations) in config.pages)
        {
            // The first translation whose code begins the caller's language wins, so "de-AT" finds
            // "de". With no match it is "en", which each page therefore needs, or the lookup in
            // Show throws.
            server.web.Map("GET", $"/pages/{name}", request => Show(translations.Keys.FirstOrDefault(request.language.StartsWith, "en")));
            foreach (var language in translations.Keys)
                server.web.Map("GET", $"/pages/{name}/{language}", _ => Show(language));

            WebResponse Show(string language) => WebResponse.Text(Render(translations[language], language), "text/html");
        }
    }

    /// <summary>
    /// Title and paragraphs are plain text: they are encoded, so a "&lt;" in them is shown and not
    /// read as markup.
    /// </summary>
    private static string Render(Page page, string language) => $$"""
        <!doctype html>
        <html lang="{{language}}">
        <meta name="viewport" content="width=device-width">
        <title>{{WebUtility.HtmlEncode(page.title)}} · Lamplight</title>
        <style>
          body { max-width: 38em; margin: 4em auto; padding: 0 1.5em; background: #14231f; color: #f3ead7; font: 1.1em/1.6 sans-serif }
          h1 { color: #f2bd55 }
        </style>
        <h1>{{WebUtility.HtmlEncode(page.title)}}</h1>
        {{string.Join('\n', page.paragraphs.Select(paragraph => $"<p>{WebUtility.HtmlEncode(paragraph)}</p>"))}}
        </html>
        """;

    public sealed record Page(string title, string[] paragraphs);

    /// <param name="pages">Each page by its name, in each language by its code.</param>
    [ContentFile("Server/Pages")]
    public sealed record Config(Dictionary<string, Dictionary<string, Page>> pages);
}
